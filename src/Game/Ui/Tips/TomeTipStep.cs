namespace Corvalis.Brambleton;

/// <summary>A page of a tip.</summary>
public sealed class TomeTipStep
{
    /// <summary>Stands for no words at all.</summary>
    const string CinematicOnly = "CINEMATIC_ONLY";

    public string m_locKey_header = "";
    public string m_locKey_body = "";

    /// <summary>Who speaks, if it isn't the owl.</summary>
    public string SpeakerPrefab = "";

    /// <summary>What it is about; empty for nothing that can be shown.</summary>
    public string FocalObjectPrefab = "";

    public HelpArrowTypeID ArrowID;

    public static readonly SheetColumns<TomeTipStep> Columns = new()
    {
        { "Speaker Prefab", d => ref d.SpeakerPrefab },
        { "Focal Object Prefab", d => ref d.FocalObjectPrefab },
        { "Key - Header", d => ref d.m_locKey_header },
        { "Key - Body", (d, cell) => d.m_locKey_body = cell.String == CinematicOnly ? "" : cell.String },
        { "Arrow ID", static (d, cell) => d.ArrowID = cell.HasValue ? Globals.GetEnumValue<HelpArrowTypeID>(cell.String) : HelpArrowTypeID.NONE },
    };

    /// <summary>From 1.</summary>
    public int PageNumber { get; set; } = 1;

    public string Header => Terms.Find(m_locKey_header);

    public string Text => Terms.Find(m_locKey_body);

    public bool HasSpeaker => SpeakerPrefab != "";

    public bool HasFocalObject => FocalObjectPrefab != "";
}
