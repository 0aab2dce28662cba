namespace Quillmoor;

/// <summary>Shows the stamina in the top bar, and the time until the next point.</summary>
public sealed class StaminaCounter : SceneComponent
{
    private const int MostWithMaximum = 1000;

    public Label StaminaCounterLabel;
    public Label StaminaRemainTimeLabel;
    private int stamina, maxStamina, remainSeconds;

    public long StaminaEventIndex { get; private set; }

    private static GameInstance Game => GameInstance.Instance;

    private static AccountData Account => Game.PlayerData.AccountData;

    private static int Interval => Game.QuillmoorConstantSpecManager.Constants.StaminaSupplyIntervalMinutes;

    /// <summary>Reads the account again.</summary>
    /// <param name="timeEvent">A second has passed.</param>
    public void UpdateStamina(bool timeEvent)
    {
        stamina = Account.Stamina;
        maxStamina = Game.PlayerLevelSpec.GetPlayerLevelSpec(Account.AccountLevel).MaxStamina;
        remainSeconds = (int)(Account.StaminaNextSupplyTime - TimeManager.Now).TotalSeconds;
        ShowStamina(timeEvent);
    }

    public void SyncToServer(Action done) => Account.StaminaSyncronizer.SyncToServer(done);

    protected override void Started() => GameInitializer.WhenInnIsReady(() =>
    {
        UpdateStamina(false);
        StaminaEventIndex = Game.RealTimeEventManager.RegisterPermanentEvent(TimeManager.Now, TimeSpan.FromSeconds(1), () => ShowStamina(true));
    });

    private void ShowStamina(bool timeEvent)
    {
        if (stamina < maxStamina) CountDown(timeEvent);
        else StaminaRemainTimeLabel.Text = "";
        StaminaCounterLabel.Text = stamina <= maxStamina ? $"{stamina}/{maxStamina}"
            : stamina < MostWithMaximum ? $"{BBCodeProcedure.SetBBCode(BBCodeType.Red, stamina.ToString(CultureInfo.InvariantCulture))}/{maxStamina}"
            : BBCodeProcedure.SetBBCode(BBCodeType.Red, stamina.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>The next point shows at once; the server's answer then replaces it.</summary>
    private void CountDown(bool timeEvent)
    {
        if (remainSeconds < 1)
        {
            remainSeconds = Interval * 60;
            stamina++;
            SyncToServer(() => UpdateStamina(true));
        }

        StaminaRemainTimeLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{remainSeconds / 60}:{remainSeconds % 60:00}");
        if (timeEvent) remainSeconds--;
    }
}
