using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Gives a kind of creature a picture of the player's own. Where to choose one is up to the system; here no system is asked yet.</summary>
public sealed class Component_UploadLocalPic : UIAssembly
{
    const string Folder = "/images/";

    readonly UIPhoto headTexture = new(200, 200) { Picture = null };
    readonly Component_Plume_DrawnObjectIcon icon = new(160);

    MatchObjectDefinition? monsterDef;

    public Component_UploadLocalPic() => Whole = Shells.Spotlit(Blue, Column(Gap, icon, headTexture));

    public void SetMonsterDef(MatchObjectDefinition? kind)
    {
        if (kind is null) return;
        monsterDef = kind;
        icon.Show(kind.PrefabName);
    }

    /// <summary>The player has chosen a file.</summary>
    /// <param name="data">Its name.</param>
    public void GetImage(object data)
    {
        if (monsterDef is null) return;
        string path = Folder + System.IO.Path.GetFileName($"{data}");
        Monster.SetUploadPicDictMap(monsterDef.PrefabName, path);
        LoadTextureFromLocal(path, picture => headTexture.Picture = picture);
    }

    /// <summary>Reads it from among the player's files.</summary>
    /// <param name="callback">Gets null for what is no picture.</param>
    public static void LoadTextureFromLocal(string path, Action<SKImage?>? callback)
    {
        if (path == "" || callback is null) return;
        var bytes = QVFileHandler.Read(QVFileHandler.PersistentPath + path);
        if (bytes is null) EngineLog.Error($"加载本地图片失败requestPhotoWritePermission;{path}");
        callback(bytes is null ? null : SKImage.FromEncodedData(bytes));
    }

    public void Close() => SceneObject.Active = false;
}
