namespace Quillmoor;

/// <summary>Keeps the top bar's numbers at what the account owns, without being told.</summary>
public sealed class UiUpdatorAccountGoldCash : SceneComponent
{
    public Label? GoldCountLabel, CashCountLabel, HonorPointLabel, MimicCoinLabel, GuildPointLabel, FriendShipPointLabel;
    private CountingLabel[] counters = [];

    private static AccountData Account => GameInstance.Instance.PlayerData.AccountData;

    protected override void Started()
    {
        (Label? Label, Func<long> Value)[] all =
        [
            (GoldCountLabel, () => Account.GoldCount),
            (CashCountLabel, () => Account.GemCount),
            (HonorPointLabel, () => Account.Mileage),
            (MimicCoinLabel, () => Account.InfiniteCoinAmount),
            (GuildPointLabel, () => MainTopPanel.Instance.RealGuildPoint),
            (FriendShipPointLabel, () => Account.FriendshipPoint),
        ];
        GameInitializer.WhenInnIsReady(
            () => counters = [.. all.Where(one => one.Label is not null).Select(one => new CountingLabel(one.Label!, one.Value))]);
    }

    protected override void EachFrame()
    {
        foreach (CountingLabel counter in counters) counter.Step();
    }
}
