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

    /// <summary>Every reading of one countdown, by seconds, so that a running one makes no texts.</summary>
    private string[] readings = [];
    private UTCDateTime nextSupply;

    public long StaminaEventIndex { get; private set; }

    /// <summary>As shown.</summary>
    public int RemainSeconds { get; private set; }

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <summary>Reads the account again.</summary>
    /// <param name="timeEvent">A point that is due is asked for now, not at the next look.</param>
    public void UpdateStamina(bool timeEvent)
    {
        stamina = Account.Stamina;
        maxStamina = Account.MaxStamina;
        nextSupply = Account.StaminaNextSupplyTime;
        Draw();
        if (timeEvent) UpdateTime();
    }

    public void SyncToServer(Action done) => Account.StaminaSyncronizer.SyncToServer(done);

    protected override void Started() => GameInitializer.WhenInnIsReady(() =>
    {
        int seconds = (int)(Game.QuillmoorConstantSpecManager.Constants.StaminaSupplyIntervalMinutes * 60);
        readings = [.. Enumerable.Range(0, seconds + 1).Select(DurationUIProcedure.GetMinutesLabel)];
        UpdateStamina(false);
        StaminaEventIndex = Game.RealTimeEventManager.RegisterPermanentEvent(TimeManager.Now, BetweenLooks, UpdateTime);
    });

    /// <summary>The next point shows at once; the server's answer then replaces it.</summary>
    private void UpdateTime()
    {
        if (stamina >= maxStamina) return;
        int left = TimeManager.SecondsUntil(nextSupply);
        if (left < 1)
        {
            nextSupply = TimeManager.Now.AddMinutes(Game.QuillmoorConstantSpecManager.Constants.StaminaSupplyIntervalMinutes);
            stamina++;
            SyncToServer(() => UpdateStamina(true));
        }

        if (left < 1) Draw();
        else if (left != RemainSeconds) DrawTime();
    }

    private void DrawTime()
    {
        int left = RemainSeconds = TimeManager.SecondsUntil(nextSupply);
        string reading = left < readings.Length ? readings[left] : DurationUIProcedure.GetMinutesLabel(left);
        StaminaRemainTimeLabel.Text = stamina >= maxStamina ? "" : reading;
    }

    private void Draw()
    {
        DrawTime();
        string count = stamina <= maxStamina ? $"{stamina:n0}" : BBCodeProcedure.SetBBCode(BBCodeType.Red, $"{stamina:n0}");
        StaminaCounterLabel.Text = stamina > maxStamina && stamina >= MostWithMaximum ? count : $"{count}/{maxStamina:n0}";
    }
}
