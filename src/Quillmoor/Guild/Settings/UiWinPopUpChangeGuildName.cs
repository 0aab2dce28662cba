/*
 * Renames the guild for gems. Both the check button and OK go through
 * CheckGuildNameExistAndDoWork, which cleans the name, stops if it is the present one, and does
 * the given work only when the name is free. For OK that work is the request to the server;
 * OnChanged then takes the gems, renames the local record and closes the popup, while OnRefused
 * picks the message for a refusal.
 */
namespace Quillmoor;

/// <summary>Sells another name. Gems are paid only when the server has taken it.</summary>
public sealed class UiWinPopUpChangeGuildName : GuildFormPopUp
{
    private const int CheckWidth = 156, Gap = 12;

    public Label GuideLabel, IsExistButtonLabel, NameBlockDescriptionLabel;
    public InputField GuildNameInput;
    public CheckCost GemCost;

    private GuildInfo info = null!;

    /// <summary>
    /// Serves both as the standing notice in the popup and as the answer to CannotChangeUserName,
    /// so the two always give the same number of days.
    /// </summary>
    private static string HowOften => string.Format(ConstString.UI_GuildNameBlockDescriptionLabel, SharedConstants.DaysBetweenGuildNames);

    public static UiWinPopUpChangeGuildName Create(GuildInfo info)
    {
        UiWinPopUpChangeGuildName window = PushTitled<UiWinPopUpChangeGuildName>(ConstString.UI_ChangeGuildNameButton);
        window.info = info;
        window.GuideLabel.Text = ConstString.UI_GuildNameChangeMsg;
        window.IsExistButtonLabel.Text = ConstString.UI_GuildNameExistCheck;
        window.NameBlockDescriptionLabel.Text = HowOften;
        window.GuildNameInput.Placeholder = ConstString.UI_PleaseInputName;
        window.GemCost.SetAmount(Game.QuillmoorConstantSpecManager.Constants.GuildNameChangeGemCost);
        window.Show();
        return window;
    }

    public void OnClickIsExistButton() => CheckGuildNameExistAndDoWork(_ => GuildProcedure.Say(ConstString.UI_YouCanUseThatGuildName));

    public override void OnClickConfirmButton()
    {
        // The price is checked before the name, so a player who cannot pay causes no request about
        // the name.
        if (GemCost.CanPass()) CheckGuildNameExistAndDoWork(name => Game.Network.Guild.ChangeGuildName(name, () => OnChanged(name), OnRefused));
        else GemCost.AfterFailure();
    }

    private void CheckGuildNameExistAndDoWork(Action<string> work)
    {
        // Cleaned once and handed on to the work, so the name that is sent is the one that was
        // checked, even if the input changes meanwhile.
        string name = NameRules.Clean(GuildNameInput.Value);
        // The comparison is exact: with "Oak" as the present name, "oak" goes on as a new one.
        if (name == info.Name) GuildProcedure.Say(ConstString.UI_GuildStatusNoChangedMsg);
        else GuildProcedure.IfNameIsFree(name, () => work(name));
    }

    private void OnChanged(string name)
    {
        AccountProcedure.Pay(CostType.Gem, GemCost.Amount);
        // Does nothing when no guild record is held.
        GuildProcedure.State.Info?.Name = name;
        GuildProcedure.Say(ConstString.UI_GuildNameChangedMsg, Hide);
    }

    private static FailoverActions OnRefused(ServerFailureType failure) => failure switch
    {
        ServerFailureType.CannotChangeUserName => GuildProcedure.Refuse(HowOften),
        ServerFailureType.GuildNameExist => GuildProcedure.Refuse(ConstString.UI_GuildNameExists),
        _ => FailoverActions.RunDefaultFailover,
    };

    [Sample]
    private static void Sample() => Create(GuildSamples.Guild);

    [Layout("UI2/Window/Guild/WinPopUpChangeGuildName")]
    private static SceneObject Layout()
    {
        UiWinPopUpChangeGuildName win = new();
        return win.Form(
            Kit.Message("Guide").Into(out win.GuideLabel),
            Kit.Horizontal("Choice", Gap,
                Kit.Field("Name", Kit.PopUpInside - CheckWidth - Gap, TextRule.GuildName).Into(out win.GuildNameInput),
                Kit.Button("Check", CheckWidth, Tone.Sky, win.OnClickIsExistButton, height: 54).Into(out win.IsExistButtonLabel)),
            Kit.Message("Rule", 23, Hue.Plum).Into(out win.NameBlockDescriptionLabel),
            Kit.Price("Price", CostType.Gem, out win.GemCost).With(win.GemCost));
    }
}
