/*
 * Shows in the hero details whether the bedroom buff still runs and, on a click, for how long.
 * Build makes the hidden icon and tooltip; Stat1, Stat2 and ClassInfo must be set from outside.
 * Init then binds a hero and shows the icon if time is left. From there EachFrame watches the
 * buff, rewrites the open tooltip and calls RemoveBuff when the buff has run out.
 */
namespace Quillmoor;

/// <summary>The icon and tooltip of what a night in a bed still gives a hero. When that ends, the stats are written anew.</summary>
public sealed class UIWinPopUpHeroDetailBedroomBuffInfo : SceneComponent
{
    public Sprite BedroomBuffIcon;
    public SceneObject BedroomBuffTooltip;
    public Label BedroomBuffNameLabel, BedroomBuffDescLabel;
    public UIWinPopUpHeroDetailStat1Control Stat1;
    public UIWinPopUpHeroDetailStat2Control Stat2;
    public UIWinPopUpHeroDetailClassInfo ClassInfo;

    private readonly SecondHand secondHand = new();
    private HeroData hero = null!;

    /// <summary>
    /// Zero without a valid buff, so callers need no null check. A buff that ends at 18:00 has 30
    /// minutes left at 17:30.
    /// </summary>
    private TimeSpan TimeLeft =>
        Game.BedManager.GetBuffInfoIfValid(hero.InstanceID) is { } buff ? buff.BuffFinishTime - TimeManager.Now : TimeSpan.Zero;

    /// <summary>The tooltip hangs below the icon.</summary>
    public static SceneObject Build(out UIWinPopUpHeroDetailBedroomBuffInfo info)
    {
        const int width = 240, height = 92, inside = width - 24, mark = HeroKit.MarkSize;
        info = new();
        info.BedroomBuffTooltip = Kit.Card("Tooltip", width, height, Kit.Vertical("Lines", 8,
            Kit.Title("Name", 25, width: inside, color: Hue.Heading).Into(out info.BedroomBuffNameLabel),
            Kit.Text("Left", 21, width: inside, color: Hue.Plum).Into(out info.BedroomBuffDescLabel)));
        // Half of both heights moves the tooltip just below the icon: a mark of 48 would give -(92
        // + 48) / 2 = -70.
        return Kit.Box("Bedroom buff", mark, mark,
            Kit.Picture("Rested", "bed", mark).Into(out info.BedroomBuffIcon).With(new Button { Clicked = info.ToggleBedroomBuffToolTip }).Hidden(),
            info.BedroomBuffTooltip.At(0, -(height + mark) / 2f).Hidden()).With(info);
    }

    public void Init(HeroData heroData)
    {
        hero = heroData;
        BedroomBuffNameLabel.Text = ConstString.UI_BedroomBuff_Tooltip_Title;
        BedroomBuffIcon.Owner.Active = TimeLeft > TimeSpan.Zero;
        TurnOffBedroomBuffToolTip();
    }

    public void ToggleBedroomBuffToolTip()
    {
        if (BedroomBuffTooltip.Active) TurnOffBedroomBuffToolTip();
        else TurnOnBedroomBuffToolTip();
    }

    public void TurnOnBedroomBuffToolTip()
    {
        BedroomBuffTooltip.Active = true;
        ShowTimeLeft();
        ClassInfo.TurnOffClassToolTip();
    }

    public void TurnOffBedroomBuffToolTip() => BedroomBuffTooltip.Active = false;

    public void RemoveBuff()
    {
        BedroomBuffIcon.Owner.Active = false;
        Stat1.Init(hero);
        Stat2.Init(hero);
        TurnOffBedroomBuffToolTip();
    }

    protected override void EachFrame()
    {
        // The icon starts hidden, so the hero is not read before Init. RemoveBuff hides it again,
        // which keeps this branch from running in the next frame.
        if (BedroomBuffIcon.Owner.Active && !Game.BedManager.HasBedroomBuff(hero.InstanceID)) RemoveBuff();
        else if (BedroomBuffTooltip.Active && secondHand.Moves()) ShowTimeLeft();
    }

    private void ShowTimeLeft() => BedroomBuffDescLabel.Text = string.Format(
        ConstString.UI_BedroomBuff_Tooltip_Description, DurationUIProcedure.InWords(TimeLeft, DurationUnit.Minute));
}
