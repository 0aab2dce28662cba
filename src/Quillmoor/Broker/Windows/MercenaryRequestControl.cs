/*
 * Builds and fills the card that shows a trade request. Build lays out the card and hands back the
 * component with its labels set; Init must follow to give it a request, as the texts and both
 * buttons work from that. The details button opens the detail window and the volunteer button the
 * trade window. Speech and BracketedClient provide pieces for windows that show the client, such
 * as UiWinMercenaryTrade.
 */
namespace Quillmoor;

/// <summary>The card of one request: who asks, and for whom.</summary>
public sealed class MercenaryRequestControl : SceneComponent
{
    public const int Width = 584, Height = 150;

    private const int Margin = 16, Gap = 6, ButtonWidth = 170, ButtonHeight = 54, Font = 21, TitleFont = 25, LineHeight = 30;

    public Label TitleLabel, ClientNameLabel, ClearConditionTitleLabel, ClearConditionLabel;
    /// <summary>
    /// Set only when Build was asked for buttons. Init therefore fills them conditionally, and one
    /// Init serves both kinds of card.
    /// </summary>
    public Label? DetailViewButtonLabel, VolunteerButtonLabel;
    public QuestNotiIconControl? MainQuestNotiIcon;

    /// <summary>
    /// Null until Init, so the buttons must not be clicked before that.
    /// </summary>
    private MercenaryBrokerSpec spec = null!;

    private static LangSpecManager Texts => Game.MercenaryBrokerLang;

    public static SceneObject Build(string name, bool hasButtons, out MercenaryRequestControl card)
    {
        const int wantedWidth = 96;
        // Created ahead of the layout, because the labels are written into its fields and the
        // buttons are bound to its methods.
        card = new();
        // Both margins leave 584 - 32 = 552 for the words. With buttons another 170 + 6 goes,
        // which leaves 376.
        int width = Width - Margin * 2 - (hasButtons ? ButtonWidth + Gap : 0);
        SceneObject words = Kit.Vertical("Words", 0, Pivot.Left,
            Kit.Title("Title", TitleFont, width: width, pivot: Pivot.Left).Into(out card.TitleLabel),
            Kit.Text("Client", Font, width: width, height: LineHeight, pivot: Pivot.Left, color: Hue.Second).Into(out card.ClientNameLabel),
            Kit.Horizontal("Wanted", Gap,
                Kit.Text("Heading", Font, width: wantedWidth, height: LineHeight * 2, pivot: Pivot.Left, color: Hue.Heading)
                    .Into(out card.ClearConditionTitleLabel),
                Kit.Text("Conditions", Font, width: width - wantedWidth - Gap, height: LineHeight * 2, pivot: Pivot.Left)
                    .Into(out card.ClearConditionLabel)));
        SceneObject made = Kit.Card(name, Width, Height, words.Against(Pivot.Left, Width, Height, Margin)).With(card);
        if (!hasButtons) return made;

        return made.With(Kit.Vertical("Buttons", Gap,
            Kit.Button("Details", ButtonWidth, Tone.Sky, card.OnDetailViewButtonClicked, height: ButtonHeight).Into(out card.DetailViewButtonLabel),
            Kit.Button("Volunteer", ButtonWidth, Tone.Leaf, card.OnVolunteerButtonClicked, height: ButtonHeight).Into(out card.VolunteerButtonLabel)
                .With(QuestNotiIconControl.Build("Main quest", "star", out card.MainQuestNotiIcon).At(ButtonWidth / 2f - Gap, Margin)))
            .Against(Pivot.Right, Width, Height, Margin));
    }

    /// <summary>What the one who asks has to say.</summary>
    public static SceneObject Speech(int width, out Label client, out Label speech)
    {
        const int height = 120;
        return Kit.Card("Speech", width, height, Kit.Vertical("Words", 0,
            Kit.Text("Client", Font, width: width - Margin * 2, height: LineHeight, color: Hue.Heading).Into(out client),
            Kit.Text("Says", Font + 2, width: width - Margin * 2, height: LineHeight * 2).Into(out speech)));
    }

    /// <summary>
    /// Line breaks in the name are taken out without a space in their place, so that the brackets
    /// stay on one line.
    /// </summary>
    public static string BracketedClient(MercenaryBrokerSpec spec) => $"[{Texts.FindByName(spec.UIClientName).Replace("\n", "")}]";

    public void Init(MercenaryBrokerSpec request, bool isAlways)
    {
        spec = request;
        TitleLabel.Text = Texts.FindByName(request.UITitleName);
        ClientNameLabel.Text = Texts.FindByName(request.UIClientName);
        ClearConditionTitleLabel.Text = ConstString.UI_MercenaryBroker_ConditionTitle;
        // The order decides: the honor hero request has its own words even if it is always listed,
        // and conditions are spelled out only for the remaining requests.
        ClearConditionLabel.Text = request.UniqueID == MercenaryBrokerSpecManager.HonorHeroId ? ConstString.UI_MercenaryBroker_HonorHero
            : isAlways ? ConstString.UI_MercenaryBroker_ConditionAlways
            : string.Join(", ", Conditions(request));
        DetailViewButtonLabel?.Text = ConstString.UI_Trade_ShowDetailButtonText;
        VolunteerButtonLabel?.Text = ConstString.UI_ApplyForTradingButtonText;
        // The star depends on whether the main quest now asks for a hero to be returned. It is
        // checked only here, so a card already shown keeps its state until the next Init.
        MainQuestNotiIcon?.SetShown(
            MainQuestNotifyIconChecker.NeedMainQuestNotification(PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.ReturnHero, ""));
    }

    public void OnDetailViewButtonClicked() => UiWinMercenaryTradeDetail.Create(spec);

    public void OnVolunteerButtonClicked() => UiWinMercenaryTrade.Create(spec, tutoHero: null);

    /// <summary>
    /// The tutorial comes in here with its hero, which makes the trade window show that hero's list
    /// and skip some of its checks.
    /// </summary>
    public void OnButtonClicked_OnVolunteerButtonForTutorial(HeroData tutoHero) => UiWinMercenaryTrade.Create(spec, tutoHero);

    private static IEnumerable<string> Conditions(MercenaryBrokerSpec request)
    {
        // The grade is always named. The enum counts from 0 where the player counts from 1, so a
        // value of 2 reads as 3.
        yield return string.Format(ConstString.UI_MercenaryBroker_ConditionGradeFormat, (int)request.Grade + 1);
        // The second condition is looked at only if there is a first, so a request with a single
        // condition must have it in Condition1.
        if (request.Condition1 == MercenaryConditionType.None) yield break;
        yield return MercenaryConditionTypeProcedure.GetConditionString(request.Condition1, request.ConditionValue1);
        if (request.Condition2 == MercenaryConditionType.None) yield break;
        yield return MercenaryConditionTypeProcedure.GetConditionString(request.Condition2, request.ConditionValue2);
    }
}
