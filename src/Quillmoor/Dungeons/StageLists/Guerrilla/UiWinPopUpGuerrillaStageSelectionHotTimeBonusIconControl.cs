/*
 * Shows the gold factor as a picture during the hot time: 1 or less hides it, 2 gives x2, and 3 or
 * more gives x3.
 */
namespace Quillmoor;

/// <summary>By how much the hot time multiplies the gold.</summary>
public sealed class UiWinPopUpGuerrillaStageSelectionHotTimeBonusIconControl : SceneComponent
{
    public Sprite IconSprite;

    public void Init()
    {
        int factor = CommonCalculator.GetEventValue(Game.EventInfo, LimitedEventType.GuerrillaGoldBoost);
        IconSprite.Owner.Active = GuerrillaDungeonDataManager.IsHotTime && factor > 1;
        IconSprite.SpriteName = factor > 2 ? "ui_icn_x3" : "ui_icn_x2";
    }
}
