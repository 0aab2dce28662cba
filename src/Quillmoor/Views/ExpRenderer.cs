/*
 * Compares the account's experience and level with the last pair written on every frame, and
 * rewrites the label only when either differs.
 */
namespace Quillmoor;

/// <summary>The account's experience in figures.</summary>
public sealed class ExpRenderer : SceneComponent
{
    public Label ExpLabel;
    /// <summary>
    /// Differs from zero experience, so that an account that starts at 0 still gets its first text.
    /// </summary>
    private long lastKnownAccountExp = -1;
    private int lastKnownLevel;

    protected override void EachFrame()
    {
        if (!GameInstance.Exists || !Game.IsGameStarted) return;
        AccountData account = Game.PlayerData.AccountData;
        if (account.AccountExp == lastKnownAccountExp && account.AccountLevel == lastKnownLevel) return;
        lastKnownAccountExp = account.AccountExp;
        lastKnownLevel = account.AccountLevel;
        bool isAtMost = account.AccountLevel >= Game.PlayerLevelSpec.MaxLevel;
        ExpLabel.Text = FactText.Of(
            ConstString.ExpPoint, isAtMost ? "MAX" : $"{lastKnownAccountExp:n0}/{AccountProcedure.GetMaxExp(lastKnownLevel):n0}");
    }
}
