/*
 * Checks that sounds, voices and pictures named in the tables exist. CheckMedia first collects the
 * known sound names, compares music, voices, levels, props, skills and bodies with them, and then
 * looks at the intro, the image tables and the swear words. The names in the texture table are
 * handed to CheckPictures, which goes through the tables that show a picture.
 */
using Orvane.Network.API.Definitions.Spec.CashShop;
using Orvane.Network.API.Definitions.Spec.LuckyShop;

namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    private void CheckMedia()
    {
        // Volume must be above 0, so a silent entry is reported, and at most 1. The resulting
        // names are the only ones accepted by the sound rules below.
        HashSet<string> sounds = Read<SoundSourceSettingSpec>("SoundSpec_Settings", row => row.UniqueName)
            .Unique(row => row.UniqueName)
            .Must(row => row.Volume is > 0 and <= 1)
            .Set(row => row.UniqueName);
        CheckedTable<BGMSpec> music = Read<BGMSpec>("SoundSpec_BGM", row => row.BGMType)
            .Unique(row => row.BGMType)
            .Names(sounds, row => row.ResourceName);
        // With BGMType unique, a row count equal to the number of enum values means that none is
        // left out; a new enum value needs a row here.
        if (music.Count != Enum.GetValues<BGMType>().Length) problems.Add("SoundSpec_BGM: every place has its music");
        Read<LevelPickingSoundSpec>("SoundSpec_LevelPickingSound", row => (row.LevelName, row.Type))
            .Unique(row => (row.LevelName, row.Type))
            .Names(Levels.Set(row => row.UniqueName), row => row.LevelName)
            .Names(sounds, row => row.SoundName);
        // A voice has one row per language, hence the pair as key.
        CheckedTable<HeroVoiceSpec> voices = Read<HeroVoiceSpec>("HeroVoiceSpec_Data", row => (row.UniqueName, row.Language))
            .Unique(row => (row.UniqueName, row.Language))
            .Names(sounds, row =>
            [
                row.Skill, row.Die, row.Revive, row.Picking1, row.Picking2, row.Picking3, row.Picking4, row.Picking5, row.Picking6,
                row.Enhance, row.Transcend, row.SkillUp, row.Train,
            ]);
        // The hero names only the voice, not the language, so a row in a single language is enough
        // to satisfy this.
        Heroes.Names(voices.Set(row => row.UniqueName), row => row.HeroVoiceSpec);
        Levels.Names(sounds, row => [row.SoundMain, row.SoundMainForSummerEvent]);
        Props.Names(sounds, row => row.SoundInit);
        // Casting, main, hit and critical hit sounds are checked on each skill row, so on each
        // level of a skill.
        Skills.Names(sounds, row => [row.SoundSkillCasting, row.SoundSkillMain, row.SoundHit, row.SoundCriticalHit]);
        Bodies.Names(sounds, row =>
            [row.WalkSoundR, row.WalkSoundL, row.RunSoundR, row.RunSoundL, row.SitSound, row.StandUpSoundR, row.StandUpSoundL, row.DownSound]);

        // An empty intro table has no row that could break a rule, so emptiness is tested
        // separately.
        if (Read<IntroSceneSpec>("IntroSceneSpec_Data", row => row.UniqueID).Must(row => row.TextOutputType is 1 or 2).Count == 0)
            problems.Add("IntroSceneSpec_Data is empty");
        // An atlas needs a name in all six languages, whereas a texture below needs only the
        // English one.
        Read<AtlasAssetSpec>("AssetSpec_atlas", row => row.UniqueName)
            .Unique(row => row.UniqueName)
            .Must(row => new[] { row.Korean, row.Chinese, row.English, row.Japanese, row.Spanish, row.Portuguese }
                .All(name => !string.IsNullOrEmpty(name)));
        // Only the names go on to CheckPictures, so the texture table has to be read before the
        // tables that use it.
        CheckPictures(Read<TextureSpec>("AssetSpec_texture", row => row.UniqueName).Unique(row => row.UniqueName)
            .Must(row => !string.IsNullOrEmpty(row.English)).Set(row => row.UniqueName));
        // The rows are only read here; no rule is set on them.
        Read<BuildLocalizingSpec>("BuildLocalizingSpec_Hero", row => row.GLB);
        // One row whose BuildType equals the current Edition is enough; words for other builds
        // don't count.
        if (!Read<SwearWordSpec>("SwearWordSpec_Data", row => row.BuildType).Any(row => row.BuildType == SharedConstants.Edition))
            problems.Add("SwearWordSpec_Data: has no words for America");
    }

    // A picture that is not in the texture table shows nothing.
    private void CheckPictures(HashSet<string> pictures)
    {
        // Both the decoration and the main picture are looked up for each notice.
        Read<NoticeSpec>("NoticeSpec_Data", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Names(pictures, row => [row.DecoTextureName, row.MainTextureName]);
        Read<FacebookInviteRewardSpec>("FacebookInviteRewardSpec_Data", row => row.InviteCount).Names(pictures, row => row.RewardTextureName);
        Read<InfinitePointRewardSpec>("InfiniteRankRewardSpec_PointRewardData", row => row.Point).Names(pictures, row => row.RewardTextureName);
        // Only the picture is looked at here; the rewards themselves are covered by
        // CheckEventRewards.
        Read<EventRewardSpec>("EventRewardSpec_Data", row => row.UniqueIndex).Names(pictures, row => row.RewardTextureName);
        Read<ExplorationSpec>("ExplorationSpec_Data", row => row.UniqueIndex).Names(pictures, row => row.EnterWindowBackgroundImage);
        Read<WeeklyDungeonStageSpec>("StageSpec_Weekly", row => row.UniqueName).Names(pictures, row => row.UiStageMainImage);
        // The shops each keep their picture in IconName, except the lucky shop, which uses
        // UiTextureName. A new table with pictures needs its own line here, as nothing finds such
        // columns by itself.
        Read<CashShopSpec>("CashshopSpec_CashShop", row => row.UniqueIndex).Names(pictures, row => row.IconName);
        Read<HonorShopSpec>("HonorshopSpec_Data", row => row.UniqueIndex).Names(pictures, row => row.IconName);
        Read<LuckyShopSpec>("LuckyShopSpec_Data", row => row.UniqueIndex).Names(pictures, row => row.UiTextureName);
        Read<InfiniteShopSpec>("InfiniteShopSpec_Data", row => row.UniqueIndex).Names(pictures, row => row.IconName);
        Read<ArcadeShopDataSpec>("ArcadeShopSpec_Data", row => row.UniqueIndex).Names(pictures, row => row.IconName);
    }
}
