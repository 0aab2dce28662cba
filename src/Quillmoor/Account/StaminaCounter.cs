namespace Quillmoor;

/// <summary>The stamina in the top bar, and the time to the next point. It reads the clock, so a machine that has slept catches up.</summary>
public sealed class StaminaCounter : SceneComponent
{
    private const int MostWithMaximum = 1000;

    /// <summary>Several looks a second, so that no figure is skipped.</summary>
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromSeconds(.25);

    public Label StaminaCounterLabel;
    public Label StaminaRemainTimeLabel;
    private int stamina, maxStamina;
    private UTCDateTime nextSupply;

    public long StaminaEventIndex { get; private set; }

    /// <summary>As shown.</summary>
    public int RemainSeconds { get; private set; }

    private static GameInstance Game => GameInstance.Instance;

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>Reads the account again.</summary>
    /// <param name="timeEvent">A point that is due is asked for now, not at the next look.</param>
    public void UpdateStamina(bool timeEvent)
    {
        (stamina, maxStamina, nextSupply) = (Account.Stamina, Account.MaxStamina, Account.StaminaNextSupplyTime);
        Draw();
        if (timeEvent) UpdateTime();
    }

    public void SyncToServer(Action done) => Account.StaminaSyncronizer.SyncToServer(done);

    protected override void Started() => GameInitializer.WhenInnIsReady(() =>
    {
        UpdateStamina(false);
        StaminaEventIndex = Game.RealTimeEventManager.RegisterPermanentEvent(TimeManager.Now, BetweenLooks, UpdateTime);
    });

    /// <summary>The next point shows at once; the server's answer then replaces it.</summary>
    private void UpdateTime()
    {
        if (stamina >= maxStamina) return;
        int left = SecondsLeft();
        if (left < 1)
        {
            nextSupply = TimeManager.Now.AddMinutes(Game.QuillmoorConstantSpecManager.Constants.StaminaSupplyIntervalMinutes);
            stamina++;
            SyncToServer(() => UpdateStamina(true));
        }

        if (left < 1 || left != RemainSeconds) Draw();
    }

    private int SecondsLeft() => (int)Math.Max(0, (nextSupply - TimeManager.Now).TotalSeconds);

    private void Draw()
    {
        RemainSeconds = SecondsLeft();
        StaminaRemainTimeLabel.Text = stamina < maxStamina ? $"{RemainSeconds / 60}:{RemainSeconds % 60:00}" : "";
        string count = stamina <= maxStamina ? $"{stamina}" : BBCodeProcedure.SetBBCode(BBCodeType.Red, $"{stamina}");
        StaminaCounterLabel.Text = stamina > maxStamina && stamina >= MostWithMaximum ? count : $"{count}/{maxStamina}";
    }
}
