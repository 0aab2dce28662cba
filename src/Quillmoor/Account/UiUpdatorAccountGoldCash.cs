/*
 * Drives the top bar's numbers by polling. Once the inn is ready, Started pairs each label with a
 * function that reads its current amount, and EachFrame steps these counters.
 */
namespace Quillmoor;

/// <summary>Keeps the top bar's numbers at what the account owns, without being told.</summary>
public sealed class UiUpdatorAccountGoldCash : SceneComponent
{
    public Label GoldCountLabel, CashCountLabel, HonorPointLabel, MimicCoinLabel, GuildPointLabel, FriendShipPointLabel;
    /// <summary>
    /// Empty until the inn is ready, so that EachFrame has nothing to step and no amount is read
    /// too early.
    /// </summary>
    private CountingLabel[] counters = [];

    private static AccountData Account => Game.PlayerData.AccountData;

    protected override void Started() => GameInitializer.WhenInnIsReady(() => counters =
    [
        new(GoldCountLabel, () => Account.GoldCount),
        new(CashCountLabel, () => Account.GemCount),
        new(HonorPointLabel, () => Account.Mileage),
        new(MimicCoinLabel, () => Account.InfiniteCoinAmount),
        new(GuildPointLabel, () => MainTopPanel.Instance.RealGuildPoint),
        new(FriendShipPointLabel, () => Account.FriendshipPoint),
    ]);

    protected override void EachFrame()
    {
        foreach (CountingLabel counter in counters) counter.Step();
    }
}
