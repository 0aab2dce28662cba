namespace Quillmoor;

// States that a window sets by itself. The first one keeps the strip until it is cleared.
public sealed partial class HeroStateLabelControl
{
    public void SetInPartyLabel() => Set(ConstString.UI_HeroInParty, HasAbnormalState);

    public void ClearInPartyLabel() => Clear(ConstString.UI_HeroInParty, HasAbnormalState);

    public void SetInBattleLabel() => Set(ConstString.InBattle, true);

    public void ClearInBattleLabel() => Clear(ConstString.InBattle, false);

    public void SetRestInPeaceLabel() => Set(ConstString.RestInPeace, true);

    public void ClearRestInPeaceLabel() => Clear(ConstString.RestInPeace, false);

    public void SetCannotTagHeroLabel() => Set(ConstString.CannotTagHero, true);

    public void ClearCannotTagHeroLabel() => Clear(ConstString.CannotTagHero, false);

    private void Set(string text, bool isAbnormal)
    {
        if (StateGroup.Active) return;
        StateGroup.Active = true;
        StateLabel.Text = text;
        HasAbnormalState = isAbnormal;
    }

    private void Clear(string text, bool isAbnormal)
    {
        if (StateLabel.Text != text) return;
        StateGroup.Active = false;
        StateLabel.Text = "";
        HasAbnormalState = isAbnormal;
    }
}
