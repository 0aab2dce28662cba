using Quillmoor.Server.Families;

namespace Quillmoor.Server.Presets;

/// <summary>Where training is open, recruits have just begun. One dummy stays free, unless there is only one.</summary>
internal sealed class TrainingShare(Realm realm) : PresetShare(realm)
{
    public override void Fill(Player player, AccountPreset preset)
    {
        if (!Progress.HasOpened(player, MainQuestLockContentType.TrainingRoom_Trn)) return;

        TrainingRoomSpec room = Tables.TrainingRoom.GetSpec(Floors.Find(player, LevelType.TrainingRoom)!.Level);
        IEnumerable<HeroInfo> trainees = Roster.Free(player).Where(hero => hero.CurrentLevel < Roster.SpecOf(hero).MaxLevel)
            .TakeLast(Math.Max(1, room.MaxTraineeCount - 1));
        foreach ((int dummy, HeroInfo hero) in trainees.Index())
            player.Account.TrainingRoomInfo[dummy] = TrainingFamily.Record(room, dummy, hero.InstanceID, Clock.Now);
    }
}
