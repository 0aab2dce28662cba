/*
 * Shows one mercenary request with its client's words and its possible rewards. Layout builds the
 * window and its controls, and registers the reward slots as it goes. Create pushes the window,
 * keeps the spec, fills in texts and icons, and only then shows it. From there the player either
 * goes on to the trade window with the same spec or hides this one.
 */
namespace Quillmoor;

/// <summary>One request, with what its client says and the kinds of reward.</summary>
public sealed class UiWinMercenaryTradeDetail : UiWindow
{
    /// <summary>
    /// IconWidth includes one Gap, so icons set side by side with no spacing still stand 16 apart.
    /// </summary>
    private const int Height = 680, Gap = 16, HeadingFont = 22, IconWidth = StandardIconHandler.Size + Gap;

    public MercenaryRequestControl RequestInfo;
    public Label RequestTitle, ClientName, DetailDescriptionLabel, FixedRewardLabel, RandomRewardLabel, ReturnButtonText, VolunteerButtonText;
    public UiWinMercenaryTradeRewardIconControl RewardIconControl;

    /// <summary>
    /// Create sets this right after the push, because the volunteer button hands it on to the trade
    /// window.
    /// </summary>
    private MercenaryBrokerSpec tradeSpec = null!;

    public static UiWinMercenaryTradeDetail Create(MercenaryBrokerSpec spec)
    {
        UiWinMercenaryTradeDetail window = Push<UiWinMercenaryTradeDetail>();
        window.tradeSpec = spec;
        window.RequestTitle.Text = ConstString.UI_MercenaryBrokerTitle;
        window.ClientName.Text = MercenaryRequestControl.BracketedClient(spec);
        window.DetailDescriptionLabel.Text = Game.MercenaryBrokerLang.FindByName(spec.UIClientSpeech);
        window.RequestInfo.Init(spec, isAlways: spec == Game.MercenaryBrokerSpec.GetAlwaysOnListSpec());
        window.FixedRewardLabel.Text = ConstString.UI_Mercenary_FixedRewards;
        window.RandomRewardLabel.Text = ConstString.UI_Mercenary_RandomRewards;
        window.ReturnButtonText.Text = ConstString.UI_ReturnToMercenaryListButtonLabel;
        window.VolunteerButtonText.Text = ConstString.UI_ApplyForTradingButtonText;
        window.RewardIconControl.Init(spec);
        window.Show();
        return window;
    }

    public void OnVolunteerButtonClicked() => UiWinMercenaryTrade.Create(tradeSpec, tutoHero: null);

    public void OnReturnButtonClicked() => Hide();

    [Layout("UI2/Window/MercenaryBroker/WinMercenaryTradeDetail")]
    private static SceneObject Layout()
    {
        // The icon control has to exist before the rows, since Place adds holders to it while they
        // are being built.
        UiWinMercenaryTradeDetail win = new() { RewardIconControl = new() };
        // The order of the arguments matters: Fixed is built first and takes slot 0, Random then
        // takes slots 1 to 3. The icon control finds its slots by these indexes, so swapping the
        // two would put honor points under the random heading.
        SceneObject rows = Kit.Vertical("Rows", Gap,
            MercenaryRequestControl.Build("Request", hasButtons: false, out win.RequestInfo),
            MercenaryRequestControl.Speech(MercenaryRequestControl.Width, out win.ClientName, out win.DetailDescriptionLabel),
            Kit.Horizontal("Rewards", Gap * 2,
                Rewards("Fixed", count: 1, out win.FixedRewardLabel),
                Rewards("Random", count: 3, out win.RandomRewardLabel)).With(win.RewardIconControl),
            Kit.Answers(
                Kit.Answer("Back", Tone.Wood, win.OnReturnButtonClicked).Into(out win.ReturnButtonText),
                Kit.Answer("Volunteer", Tone.Leaf, win.OnVolunteerButtonClicked).Into(out win.VolunteerButtonText)));
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnReturnButtonClicked, rows.At(0, -Gap)).Into(out win.RequestTitle);

        // The heading is one Gap wider than its icons: for three icons it is 3 * IconWidth + 16.
        SceneObject Rewards(string name, int count, out Label heading) => Kit.Vertical(name, 0,
            Kit.Title("Heading", HeadingFont, width: IconWidth * count + Gap, color: Hue.Heading).Into(out heading),
            Kit.Horizontal("Icons", 0, [.. Enumerable.Range(0, count).Select(_ => Place())]));

        SceneObject Place()
        {
            // Each call makes one holder and appends it, so its place in RewardIcons is the number
            // of holders made before it.
            StandardIconDefaultHolder holder = new();
            win.RewardIconControl.RewardIcons.Add(holder);
            return Kit.Box("Icon", IconWidth, IconWidth).With(holder);
        }
    }

    [Sample]
    private static void Sample() => Create(Game.MercenaryBrokerSpec.GetSpec(12));
}
