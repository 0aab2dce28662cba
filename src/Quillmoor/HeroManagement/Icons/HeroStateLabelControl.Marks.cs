/*
 * Lets a window write party, battle, death or tag marks on the strip by hand. Each mark has a
 * setter and a clearer that share one text, and that text is how a clearer knows its own mark.
 */
namespace Quillmoor;

// States that a window sets by itself. The first one keeps the strip until it is cleared.
public sealed partial class HeroStateLabelControl
{
    /// <summary>
    /// Being in a party isn't a hindrance by itself, so the flag keeps its value.
    /// </summary>
    public void SetInPartyLabel() => Set(Band.InUse, ConstString.UI_HeroInParty, HasAbnormalState);

    public void ClearInPartyLabel() => Clear(ConstString.UI_HeroInParty, HasAbnormalState);

    public void SetInBattleLabel() => Set(Band.InUse, ConstString.InBattle, true);

    public void ClearInBattleLabel() => Clear(ConstString.InBattle, false);

    public void SetRestInPeaceLabel() => Set(Band.Locked, ConstString.RestInPeace, true);

    public void ClearRestInPeaceLabel() => Clear(ConstString.RestInPeace, false);

    public void SetCannotTagHeroLabel() => Set(Band.Locked, ConstString.CannotTagHero, true);

    public void ClearCannotTagHeroLabel() => Clear(ConstString.CannotTagHero, false);

    private void Set(Band band, string text, bool isAbnormal)
    {
        if (StateGroup.Active) return;
        band.Show(StateGroup, StateLabel, text);
        HasAbnormalState = isAbnormal;
    }

    private void Clear(string text, bool isAbnormal)
    {
        // Another state may hold the strip by now, and it must not be wiped.
        if (StateLabel.Text != text) return;
        StateGroup.Active = false;
        StateLabel.Text = "";
        HasAbnormalState = isAbnormal;
    }
}
