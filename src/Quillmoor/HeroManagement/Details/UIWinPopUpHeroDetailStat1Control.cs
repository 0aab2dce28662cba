/*
 * Lays out one page of hero stats in two columns and fills it. Build makes the page, its two row
 * updaters and its labels in one expression, and Init later writes the texts and passes the hero
 * to both updaters. Build has to come first, since Init uses the labels that it hands out.
 */
namespace Quillmoor;

/// <summary>The first page of stats: battle power, fighting and resistances.</summary>
public sealed class UIWinPopUpHeroDetailStat1Control : SceneComponent
{
    private const int PowerHeight = 72;

    public Label BattlePowerLabel, BattleStatTitle, ResistStatTitle;
    public CurrentBaseStatUpdater BattleStat, ResistStat;

    public static SceneObject Build()
    {
        const int column = HeroKit.Column, gap = HeroKit.Gap;
        // The updaters get their type here, before the layout below calls Build on them. Each is
        // given as many rows as its own list of parameter types is long.
        UIWinPopUpHeroDetailStat1Control page = new()
        {
            BattleStat = new() { Type = CurrentBaseStatType.Battle },
            ResistStat = new() { Type = CurrentBaseStatType.Resist },
        };
        // The note under the battle rows belongs to the battle updater, which receives its label
        // here. The resistance updater gets none from this page.
        return Kit.Horizontal("Columns", gap, Pivot.Top,
            Kit.Vertical("Left", 0,
                HeroKit.Titled("Battle", out page.BattleStatTitle,
                    page.BattleStat.Build("Rows", column, CurrentBaseStatTypeProcedure.BattleParamTypes.Length)),
                Kit.Box("Note", column, StatRows.RowHeight,
                    Kit.Text("Label", 18, width: column, color: Hue.Second).Into(out page.BattleStat.AbbreviationDescLabel))),
            Kit.Vertical("Right", gap,
                HeroKit.Titled("Resistances", out page.ResistStatTitle,
                    page.ResistStat.Build("Rows", column, CurrentBaseStatTypeProcedure.ResistParamTypes.Length)),
                Kit.Picture("Power", "row-even", column, PowerHeight).With(
                    Kit.Title("Label", 27, width: column - gap * 3).Into(out page.BattlePowerLabel)))).With(page);
    }

    public void Init(HeroData hero)
    {
        // The power is worked out from the hero's parameters at this moment, so a later change of
        // the hero shows only after another Init.
        string power = BattlePowerTextProcedure.BattlePowerText(hero.Parameters.BattlePower());
        BattlePowerLabel.Text = $"{BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_BattlePower + ":")} {power}";
        BattleStatTitle.Text = BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_StatTypeBattle);
        ResistStatTitle.Text = BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_StatTypeResist);
        BattleStat.UpdateForm(hero);
        ResistStat.UpdateForm(hero);
    }
}
