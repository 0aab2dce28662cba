/*
 * Draws one tab from the state that its row passes in; it keeps no state of its own besides the
 * index, so the row calls Init after each change.
 */
namespace Quillmoor;

/// <summary>The tab of one saved party.</summary>
public sealed class PartyButton : SceneComponent
{
    public Sprite Background;
    public Label Label;

    /// <summary>From 0.</summary>
    public int ButtonIndex;

    /// <summary>
    /// Selected wins over enabled. Index 0 reads as party 1.
    /// </summary>
    public void Init(bool isEnabled, bool isSelected)
    {
        Label.Text = string.Format(ConstString.UI_Party, ButtonIndex + 1);
        Background.SpriteName = isSelected ? ClientConstants.HighlightedSmallButtonSpriteName
            : isEnabled ? ClientConstants.ActivatedSmallButtonSpriteName
            : ClientConstants.DeactivatedSmallButtonSpriteName;
    }
}
