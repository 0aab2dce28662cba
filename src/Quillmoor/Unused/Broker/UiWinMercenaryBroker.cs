/*
 * Shows the broker's standing request above a list of timed ones with a countdown. Create fills
 * the titles and the standing request, then calls OnUpdateListDone, which also serves as the
 * callback of RefreshServerControl. That method reads the current offer into brokerInfo, refills
 * the list and restarts CountDown, which works out the time left from the same field.
 */
namespace Quillmoor;

/// <summary>The request that always stands, and those of the present offer.</summary>
public sealed class UiWinMercenaryBroker : UiWindow
{
    private const int Height = 1000, Width = MercenaryRequestControl.Width, Gap = 8, ListHeight = 610, HeadingFont = 24, ClockFont = 21;

    public Label WinTitleLabel, OrdinaryTitleLabel, SpecialTitleLabel, RemainTimeLabel;
    public MercenaryRequestControl OrdinaryRequest;
    public AdvenceListContent SpecialRequestList;

    private MercenaryBrokerInfo? brokerInfo;
    private FrameTask? countdown;

    public MercenaryBrokerRefreshServerControl RefreshServerControl { get; } = new();

    public static UiWinMercenaryBroker Create()
    {
        UiWinMercenaryBroker window = Push<UiWinMercenaryBroker>();
        window.WinTitleLabel.Text = ConstString.UI_MercenaryBrokerTitle;
        window.OrdinaryTitleLabel.Text = ConstString.UI_MercenaryBrokerAlwaysTitle;
        window.SpecialTitleLabel.Text = ConstString.UI_MercenaryBrokerSpecialTitle;
        window.RefreshServerControl.OnUpdateDone = window.OnUpdateListDone;
        window.OrdinaryRequest.Init(Game.MercenaryBrokerSpec.GetAlwaysOnListSpec(), isAlways: true);
        window.OnUpdateListDone();
        window.Show();
        return window;
    }

    public void OnUpdateListDone()
    {
        // The callback can still come after the window is gone, and its labels and list must not
        // be touched then.
        if (!this.Exists()) return;
        brokerInfo = Game.MercenaryBrokerManager.GetCurrentBrokerInfo();
        // Without an offer the list becomes empty; otherwise each id is turned into its spec, in
        // the order of the offer.
        SpecialRequestList.SetData([.. (brokerInfo?.TradeIds ?? []).Select(Game.MercenaryBrokerSpec.GetSpec)], resetScroll: false);
        // Without this stop, each update would leave one more loop writing to the same label.
        countdown?.Stop();
        countdown = Game.Run(CountDown());
    }

    /// <summary>When the time is up, the old requests stay on the list.</summary>
    private IEnumerator<Wait> CountDown()
    {
        // Without an offer the subtraction gives null, which fails the pattern just as zero or a
        // negative rest does. The rest is taken from the clock on each turn, so late wake-ups
        // don't add up.
        while (this.Exists() && brokerInfo?.NextUpdateTime - TimeManager.Now is { Ticks: > 0 } left)
        {
            RemainTimeLabel.Text = DurationUIProcedure.GetRefreshLabel(left);
            yield return Wait.RealSeconds(1);
        }

        if (this.Exists()) RemainTimeLabel.Text = "";
    }

    [Layout("UI2/Window/MercenaryBroker/WinMercenaryBroker")]
    private static SceneObject Layout()
    {
        // The distance from one row's start to the next, so Gap remains free between rows.
        const int pitch = MercenaryRequestControl.Height + Gap;
        UiWinMercenaryBroker win = new();
        SceneObject list = Kit.Rows("Requests", Width, ListHeight, pitch, MercenaryRequestListItem.Build()).Into(out win.SpecialRequestList);
        SceneObject rows = Kit.Vertical("Rows", Gap,
            Kit.Title("Always", HeadingFont, width: Width, pivot: Pivot.Left, color: Hue.Heading).Into(out win.OrdinaryTitleLabel),
            MercenaryRequestControl.Build("Ordinary", hasButtons: true, out win.OrdinaryRequest),
            Kit.Horizontal("Offer", 0,
                Kit.Title("Special", HeadingFont, width: Width / 2, pivot: Pivot.Left, color: Hue.Heading).Into(out win.SpecialTitleLabel),
                Kit.Text("Time", ClockFont, width: Width / 2, pivot: Pivot.Right, color: Hue.Second).Into(out win.RemainTimeLabel)),
            Kit.Box("Shelf", Width, ListHeight, list));
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close, rows.At(-Gap, -Gap * 2)).Into(out win.WinTitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        MercenaryBrokerInfo offer = new() { TradeIds = [2, 7, 12, 16, 1000], NextUpdateTime = TimeManager.Now.AddHours(2) };
        // Must come before Create, which reads the offer from the manager; it replaces the offer
        // held there.
        Game.MercenaryBrokerManager.SetCurrentBrokerInfo(offer, enterBroker: false);
        Create();
    }
}
