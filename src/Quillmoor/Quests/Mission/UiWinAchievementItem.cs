/*
 * Builds and fills one row of the achievement list. Build makes the card with its pictures and
 * score label; Describe then writes a quest's texts into it, sending missions about a dungeon
 * stage through DescribeStage, since their goal is a stage's index and not an amount. ShowReward
 * picks which of three reward pictures is seen.
 */
namespace Quillmoor;

public sealed class UiWinAchievementItem : MissionListItem
{
    private const int StagesInDifficulty = 15, ScoreDrop = 44;

    public Label ScoreLabel;
    public UITexture RewardTexture, RewardItemIcon;

    public static SceneObject Build()
    {
        UiWinAchievementItem row = new()
        {
            RewardTexture = new() { Width = RewardSize, Height = RewardSize },
            RewardItemIcon = new() { Width = RewardSize, Height = RewardSize },
        };
        SceneObject card = row.Card("Achievement", new SceneObject("Hero") { row.RewardTexture }, new SceneObject("Item") { row.RewardItemIcon });
        row.Emblem.Owner.With(Kit.Title("Score", 21, width: EmblemSize, outline: 3).At(0, -ScoreDrop).Into(out row.ScoreLabel));
        return card.With(row);
    }

    protected override void Describe(Data row)
    {
        QuestSpec spec = row.Spec;
        Emblem.SpriteName = spec.TrophyType;
        TitleLabel.Text = Game.QuestAchievementTitleLang.FindByName(spec.AchieveTitleID);
        ScoreLabel.Text = spec.AchievePoint.ToString("#,##0", CultureInfo.CurrentCulture);
        string format = Game.QuestMissionTextLang.FindByName(spec.MissionTextID);
        if (spec.MissionType == QuestSpec.MissionTypes.ClearedScenarioDungeonStageIndex) DescribeStage(row, format);
        else MissionLabel.Text = string.Format(CultureInfo.CurrentCulture, format, spec.ClearValue);
        ShowReward(spec);
    }

    private void DescribeStage(Data row, string format)
    {
        StageSpec stage = Game.ScenarioDungeonStageSpec.FindByIndex(row.Spec.ClearValue);
        // The index counts from 1, so one is taken off before dividing and put back after. Index
        // 17 gives 16, and 16 % 15 + 1 makes the last number 2.
        int before = stage.StageIndex - 1;
        MissionLabel.Text = string.Format(CultureInfo.CurrentCulture, format,
            StageSpecNameProcedure.FindUiNameWithDifficulty(stage),
            before / ClientConstants.StageCountInDungeon + 1, before % StagesInDifficulty + 1);
        // Reaching a stage is all or nothing: with a goal of 30, a value of 29 shows 0 of 1.
        ShowProgress(row.CurrentValue >= row.Spec.ClearValue ? 1 : 0, goal: 1);
    }

    private void ShowReward(QuestSpec spec)
    {
        bool isHero = spec.RewardType == QuestSpec.RewardTypes.RandomHero, isItem = spec.RewardType == QuestSpec.RewardTypes.ConsumableItem;
        RewardTexture.Owner.Active = isHero;
        RewardItemIcon.Owner.Active = isItem;
        // All three are switched each time, so a refilled row keeps no earlier reward.
        RewardSprite.Owner.Active = !isHero && !isItem;
        if (isHero) Game.TextureResourceManager.SetTexture(RewardTexture, $"ui_img_shop_item_{(int)spec.RewardHeroGrade + 1}hero");
        if (isItem) Game.ItemIconTextureResourceManager.SetTexture(RewardItemIcon, Game.ItemGenSpec.FindBaseSpec(spec.RewardItemID)!.IconName);
    }
}
