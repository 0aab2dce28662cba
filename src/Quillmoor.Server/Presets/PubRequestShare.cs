namespace Quillmoor.Server.Presets;

/// <summary>A full list with every game in the inn on it. The first commission has been accepted and is one deed short of its goal.</summary>
internal sealed class PubRequestShare(Realm realm) : PresetShare(realm)
{
    private static readonly int[] Mid = [17, 19, 21, 23], Late = [17, 19, 20, 21, 22, 23, 12];

    public override void Fill(Player player, AccountPreset preset)
    {
        PubRequestInfo pub = player.Account.PubRequestInfo;
        pub.NextFreeCommissionTime = Clock.NextMidnight;
        int places = Tables.PubRequests.GetRequestMax(Floors.Find(player, LevelType.Pub)!.Level);
        pub.CurrentCommissionList = Choose(preset, Mid, Late).Take(places).ToDictionary(_ => Realm.NewId());
        (long id, int index) = pub.CurrentCommissionList.First();
        PubRequestSpec spec = Tables.PubRequests.FindRequestByIndex(index)!;
        pub.PurchasedCommissionList[id] = new()
        {
            InstanceID = id,
            RequestSpecIndex = index,
            RequestType = spec.RequestType,
            CurrentProgress = spec.ActingSpec.ClearConditionNum - 1,
            RequestEndTime = pub.NextFreeCommissionTime,
        };
    }
}
