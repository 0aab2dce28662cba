namespace Quillmoor;

/// <summary>The account's experience in figures.</summary>
public sealed class ExpRenderer : SceneComponent
{
    public Label ExpLabel;
    private long lastKnownAccountExp = -1;

    protected override void EachFrame()
    {
        if (!GameInstance.Exists || !GameInstance.Instance.IsGameStarted) return;
        AccountData account = GameInstance.Instance.PlayerData.AccountData;
        if (account.AccountExp == lastKnownAccountExp) return;
        lastKnownAccountExp = account.AccountExp;
        bool isAtMost = account.AccountLevel >= GameInstance.Instance.PlayerLevelSpec.MaxLevel;
        ExpLabel.Text = isAtMost ? $"exp:{lastKnownAccountExp}/max lv" : $"exp:{lastKnownAccountExp}/{AccountProcedure.GetMaxExp(account.AccountLevel)}";
    }
}
