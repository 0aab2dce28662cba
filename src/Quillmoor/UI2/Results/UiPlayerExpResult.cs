namespace Quillmoor;

/// <summary>The account's level and experience in a result window.</summary>
public sealed class UiPlayerExpResult : UiExpResultBase
{
    public Label Level;

    public bool ExpGained { get; private set; }

    public bool IsLevelUp { get; private set; }

    private static AccountData Account => Game.PlayerData.AccountData;

    public void Init()
    {
        OnLevelReached(Account.AccountLevel);
        ExpGauge.Value = AccountProcedure.GetExpRatio();
        Prepare();
        ExpGained = IsLevelUp = false;
    }

    /// <summary>The account gets the experience in this call; the steps that it returns only show that.</summary>
    public IEnumerator<Wait> GainExp(int gainedExp)
    {
        (int level, long exp) = (Account.AccountLevel, Account.AccountExp);
        List<long> needs = [];
        Give(() => needs = Account.AddPlayerExp(gainedExp));
        ExpGained = true;
        IsLevelUp = level < Account.AccountLevel;
        return Fill(level, exp + gainedExp, needs);
    }

    protected override void OnLevelReached(int level) => Level.Text = string.Format(ConstString.UI_LevelFormat, level);
}
