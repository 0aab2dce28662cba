namespace Quillmoor;

/// <summary>Over whoever keeps the seat of honor warm until somebody has won.</summary>
public sealed class HonorArenaEmptyWinnerIndicator : ChampionIndicator
{
    public static void Process() => UiWinSimpleNotification.CreateA1(ConstString.UI_HonorArena_EmptyWinner);

    protected override void OnClicked() => Process();
}
