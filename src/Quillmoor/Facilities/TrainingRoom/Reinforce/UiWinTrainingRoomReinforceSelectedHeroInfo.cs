/*
 * Shows on the reinforcement page what raising a hero to a chosen level gives and takes. SetHero
 * sets the range of the stepper and hands it SetNextLevelHeroInfoAndMaterials, which redraws the
 * future stats and the summed materials for a level. The page reads TargetReinforceLevel,
 * CanReinforce and GetUsedMateirals when the player confirms, so the request is drawn from the
 * same state as the card.
 */
namespace Quillmoor;

/// <summary>The level to reach, the stats now and then, and the materials of all the steps up to it.</summary>
public sealed class UiWinTrainingRoomReinforceSelectedHeroInfo : GrowthHeroInfo
{
    /// <summary>
    /// Head, five stat rows and materials, with two gaps between them and a margin at both ends.
    /// </summary>
    public const int Height = IconSize + StatRows.RowHeight * StatCount + MaterialsHeight + Gap * 2 + Margin * 2;

    private const int StatCount = 5;

    public Label ReinforceLevelDescLabel, ReinforceLevelLabel, NextReinforceLevelLabel;
    public ValueSelector LevelSelector;
    public CurrentBaseStatUpdater CurrentStatUpdater;
    public BaseStatUpdater NextStatUpdater;

    private HeroData? targetHero;

    public int TargetReinforceLevel => LevelSelector.CurrentCount;

    /// <summary>
    /// With no hero the left side is null and the comparison false; a target equal to the present
    /// level gives false too.
    /// </summary>
    public bool CanReinforce => targetHero?.ReinforceLevel.Level < TargetReinforceLevel;

    public static SceneObject Build()
    {
        const int captionWidth = 140, levelWidth = 44, arrowSize = 24, stepperWidth = 210, stepperHeight = 54;
        const int column = (Inside - arrowSize) / 2 - Gap;
        UiWinTrainingRoomReinforceSelectedHeroInfo info = new()
        {
            CurrentStatUpdater = new() { Type = CurrentBaseStatType.Summary },
            NextStatUpdater = new(),
        };
        return info.Card(Height, "cake",
            Kit.Horizontal("Level", Gap,
                Kit.Text("Caption", 22, width: captionWidth, pivot: Pivot.Left, color: Hue.Plum).Into(out info.ReinforceLevelDescLabel),
                Kit.Title("Now", 27, width: levelWidth, pivot: Pivot.Right).Into(out info.ReinforceLevelLabel),
                Kit.Picture("Arrow", "arrow-right", arrowSize),
                Kit.Box("Target", stepperWidth, stepperHeight,
                    Kit.Stepper("Stepper", stepperWidth).Into(out info.LevelSelector).Into(out info.NextReinforceLevelLabel))),
            Kit.Horizontal("Stats", Gap,
                info.CurrentStatUpdater.Build("Now", column, StatCount),
                Kit.Picture("Arrow", "arrow-right", arrowSize),
                info.NextStatUpdater.Build("Then", column, StatCount)),
            info.MaterialRow());
    }

    /// <summary>The same hero keeps its target.</summary>
    public override void SetHero(HeroData hero)
    {
        // Read before targetHero is replaced below. A hero at level 3 starts with target 4; if the
        // player steps to 6 and the page refreshes, the target stays 6.
        int next = hero.ReinforceLevel.Level + 1, target = hero == targetHero ? TargetReinforceLevel : next;
        base.SetHero(hero);
        targetHero = hero;
        ReinforceLevelDescLabel.Text = ConstString.UI_TrainingRoom_ReinforceLevelLabel;
        ReinforceLevelLabel.Text = $"{hero.ReinforceLevel.Level}";
        CurrentStatUpdater.UpdateForm(hero);
        LevelSelector.Init(next, SharedConstants.MaxHeroReinforceLevel, target, SetNextLevelHeroInfoAndMaterials);
        // Fills the card outright, without relying on Init to report its first value.
        SetNextLevelHeroInfoAndMaterials(TargetReinforceLevel);
    }

    public override void Clear()
    {
        base.Clear();
        // Forgets the target as well: choosing the same hero again starts from the next level.
        targetHero = null;
    }

    /// <summary>Counts by item, from the hero's level to the target.</summary>
    public Dictionary<int, int> GetUsedMateirals()
    {
        Dictionary<int, int> materials = [];
        // With no hero the dictionary stays empty.
        if (targetHero is { HeroSpec: var kind, ReinforceLevel.Level: var level })
        {
            CommonCalculator.GetHeroReinforceRequiredMaterials(
                Game.HeroReinforceSpec, level, TargetReinforceLevel, kind.HeroClassType, kind.Grade, materials);
        }

        return materials;
    }

    private void SetNextLevelHeroInfoAndMaterials(int newLevel)
    {
        if (targetHero is null) return;

        NextStatUpdater.SetColor(BBCodeProcedure.GetBBCode(BBCodeType.Blue));
        NextStatUpdater.UpdateForm(targetHero, newLevel);
        // Future values come coloured; where only the colour differs, the plain text replaces it,
        // so 120 staying 120 isn't highlighted as a gain.
        foreach ((Label before, Label after) in CurrentStatUpdater.ValueLabelList.Zip(NextStatUpdater.ValueLabelList))
            if (BBCodeProcedure.RemoveBBCode(after.Text) == before.Text) after.Text = before.Text;

        NextReinforceLevelLabel.Text = $"{newLevel}";
        Materials!.UpdateFrom(GetUsedMateirals());
    }
}
