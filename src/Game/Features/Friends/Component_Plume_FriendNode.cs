/*
 * Shows up to three friends' portraits in a row and animates the distance between them. Init
 * builds the portraits, Measure derives the width and Arrange the places, both from _distance. A
 * tap therefore only has to tween that field and call Resize at each step.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Up to three friends at one place on the way. They stand close together; a tap lets them step aside.</summary>
public sealed class Component_Plume_FriendNode : Widget
{
    public const int Most = 3;

    const float Across = 62, TimeToStep = .3f;
    const float collapsedDistance = 20, expandedDistance = 48;
    const string Stepping = "Step";

    UIPortrait[] profilePics = [];
    bool _isExpanded;
    float _distance = collapsedDistance;

    public Component_Plume_FriendNode() => (IsSolid, Tapped) = (true, OnNodeTapped);

    /// <param name="urls">The names of their pictures, the nearest friend first.</param>
    public void Init(params IReadOnlyList<string> urls)
    {
        foreach (var old in profilePics) old.SceneObject.Destroy();
        profilePics = new UIPortrait[Math.Min(Most, urls.Count)];
        // Held from the last to the first, so the nearest friend is added last, though Arrange
        // still puts him leftmost.
        for (int i = profilePics.Length - 1; i >= 0; i--) profilePics[i] = Hold(new UIPortrait(Across) { Face = CommonUISystem.FaceOfPicture(urls[i]) });
        Resize();
    }

    public void OnNodeTapped()
    {
        if (profilePics.Length == 1) return;
        _isExpanded = !_isExpanded;
        Sounds.Play(static it => it.SFX_Friend_MapToggleGroupExpand);
        // Starting from the present distance lets a tap during a running step turn back without a
        // jump. Open is 20 + 48 = 68, more than a portrait's 62, so none overlap.
        float from = _distance, to = _isExpanded ? collapsedDistance + expandedDistance : collapsedDistance;
        Tween.Value(SceneObject, Stepping, TimeToStep, share =>
        {
            _distance = float.Lerp(from, to, share);
            Resize();
        }, Ease.OutBack);
    }

    /// <summary>
    /// Three portraits need 62 + 2 * 20 = 102 when closed and 62 + 2 * 68 = 198 when open.
    /// </summary>
    protected override Vector2 Measure(float room) => new(Across + Math.Max(0, profilePics.Length - 1) * _distance, Across);

    protected override void Arrange(Vector2 size)
    {
        for (int i = 0; i < profilePics.Length; i++) Put(profilePics[i], SKRect.Create(i * _distance, 0, Across, Across));
    }
}
