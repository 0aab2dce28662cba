/*
 * Builds and fills one row in the list of commissions. Build creates the controls and ties the
 * buttons to the handlers of the same instance; OnSetItemData then puts a commission into them and
 * may do so again with another one, so it rewrites each text and ends with ShowState, which
 * derives the visible buttons from the flags. The handlers leave the commission alone and hand it
 * to PubRequestDataManager, which changes it after the server's reply and then runs the callback
 * that came with the data.
 */
namespace Quillmoor;

/// <summary>The row of a commission: offered, accepted, ready to be handed in, or done.</summary>
public sealed class PubListItem : BaseListItem
{
    public const int Width = 592, Cell = 146;

    /// <summary>
    /// A row is 6 lower than its cell, 140 in 146, which leaves the space between two rows.
    /// </summary>
    private const int Height = Cell - 6, Margin = 12, FaceSize = 92, ButtonWidth = 150, ButtonHeight = 54, ConditionHeight = 52, MarkInset = 8;
    /// <summary>
    /// What the face and the buttons leave for the text: 592 - 92 - 150 - 4 * 12 = 302. The four
    /// margins are the two outer ones and the two between the three columns.
    /// </summary>
    private const int LinesWidth = Width - FaceSize - ButtonWidth - Margin * 4;

    public Label CommissionTitle, ClientName, CommissionClearCondition, CompleteLabel, DetailViewButtonLabel, ReceiveButtonLabel, CompleteButtonLabel;
    public UITexture ClientFace;
    public SceneObject CompleteMark, Fader, DetailViewButton, ReceiveButton, CompleteButton;
    public QuestNotiIconControl CompleteNotiIcon;

    /// <summary>
    /// Set together with Commission by OnSetItemData, so a button must not be tapped before the row
    /// has data.
    /// </summary>
    private Action? callback;

    /// <param name="Callback">Runs after the commission has been accepted or handed in.</param>
    public sealed record Data(PubRequest Request, Action Callback);

    /// <summary>
    /// Null until the first OnSetItemData. It changes when the row is given another commission, so
    /// code that runs later has to keep its own copy.
    /// </summary>
    public PubRequest? Commission { get; private set; }

    public static SceneObject Build()
    {
        PubListItem row = new();
        row.DetailViewButton = RowButton("Details", Tone.Sky, row.OnDetailViewButtonClicked).Into(out row.DetailViewButtonLabel);
        row.ReceiveButton = RowButton("Accept", Tone.Leaf, row.OnReceiveButtonClicked).Into(out row.ReceiveButtonLabel);
        SceneObject mark = QuestNotiIconControl.Build("Mark", "badge", out row.CompleteNotiIcon);
        row.CompleteButton = RowButton("Collect", Tone.Honey, row.OnCompleteButtonClicked).Into(out row.CompleteButtonLabel)
            .With(mark.At(ButtonWidth / 2f - MarkInset, ButtonHeight / 2f - MarkInset));
        row.Fader = Kit.Picture("Fader", "card", Width, Height, Hue.White.WithAlpha(.55f));
        row.CompleteMark = Kit.Vertical("Done", gap: 0,
            Kit.Picture("Tick", "tick", ButtonHeight, color: Hue.Leaf),
            Kit.Title("Label", 25, width: ButtonWidth, color: Hue.Gain).Into(out row.CompleteLabel));
        return Kit.Card("Commission", Width, Height,
            Kit.Horizontal("Parts", Margin,
                Kit.Portrait("Client", FaceSize).Into(out row.ClientFace),
                Kit.Vertical("Lines", gap: 4, Pivot.Left,
                    Kit.Title("Name", 25, width: LinesWidth, pivot: Pivot.Left).Into(out row.CommissionTitle),
                    Kit.Text("From", 19, width: LinesWidth, pivot: Pivot.Left, color: Hue.Second).Into(out row.ClientName),
                    Kit.Text("Goal", 20, width: LinesWidth, height: ConditionHeight, pivot: Pivot.Left, color: Hue.Plum)
                        .Into(out row.CommissionClearCondition)),
                Kit.Box("Buttons", ButtonWidth, Height, row.ReceiveButton, row.DetailViewButton, row.CompleteButton)),
            row.Fader,
            row.CompleteMark.Against(Pivot.Right, Width, Height, Margin)).With(row);

        static SceneObject RowButton(string name, Tone tone, Action clicked) => Kit.Button(name, ButtonWidth, tone, clicked, height: ButtonHeight);
    }

    public override void OnSetItemData(int index, object obj)
    {
        (PubRequest commission, callback) = (Data)obj;
        Commission = commission;
        PubRequestSpec spec = commission.Spec;
        Owner.Name = spec.UiNameID;
        string title = Game.PubRequestTitleLang.FindByName(spec.UiNameID);
        CommissionTitle.Text = spec.QuestGroupLineMax > 1
            ? $"{ConstString.UI_GroupQuestHeader} {title} {spec.QuestGroupLine}/{spec.QuestGroupLineMax}"
            : title;
        ClientName.Text = Game.PubRequestClientLang.FindByName(spec.RequestClientDescriptID);
        Game.FaceIconTextureResourceManager.SetTexture(ClientFace, spec.RequestClientIcon);
        // Handing in clears IsPurchased, so IsCompleted has to be asked as well, or a finished
        // commission would be shown as not received.
        CommissionClearCondition.Text = commission.IsPurchased || commission.IsCompleted
            ? string.Format(ConstString.UI_QuestClearConditionFormat,
                RequestConditionStringMaker.GetClearCondition(spec, commission.IsCompleted, commission.CurrentProgress))
            : BBCodeProcedure.SetBBCode(BBCodeType.Yellow, ConstString.UI_QuestNotReceived);
        DetailViewButtonLabel.Text = ConstString.UI_PubCommissionDetailView;
        ReceiveButtonLabel.Text = ConstString.UI_PubCommissionReceive;
        CompleteButtonLabel.Text = ConstString.UI_PubCommissionGetReward;
        CompleteLabel.Text = ConstString.UI_CompletedCommission;
        ShowState(commission);
    }

    public void OnDetailViewButtonClicked()
    {
        // The row may show another one by the time the player has decided.
        PubRequest commission = Commission!;
        // Copied along with the commission, because the lambda would otherwise read the field only
        // when the player gives up.
        Action shown = callback!;
        UiWinPopUpPubCommisionDetail.Create(
            commission.Spec, commission.CurrentProgress, giveUp: () => Game.PlayerData.PubRequestDataManager.CancelCommission(commission, shown));
    }

    public void OnReceiveButtonClicked() => Game.PlayerData.PubRequestDataManager.StartCommission(Commission!, callback);

    public void OnCompleteButtonClicked() => Game.PlayerData.PubRequestDataManager.CompleteCommission(Commission!, callback);

    /// <summary>
    /// Offered shows only the accept button, accepted only the details, ready the details and the
    /// reward button, and done only the veil with its mark. A cancelled commission has neither flag
    /// set and so looks like an offered one.
    /// </summary>
    private void ShowState(PubRequest commission)
    {
        // Half the distance between the centres of two stacked buttons: (54 + 12) / 2 = 33. The
        // reward button is placed at 33 - 4 = 29 and the details button at -33, so 8 remain
        // between them.
        const float apart = (ButtonHeight + Margin) / 2f;
        // Both are needed, since materials already in the bag can meet the goal before the
        // commission has been accepted.
        bool isReady = commission is { IsPurchased: true, IsGoalReached: true };
        CompleteMark.Active = Fader.Active = commission.IsCompleted;
        ReceiveButton.Active = commission is { IsPurchased: false, IsCompleted: false };
        DetailViewButton.At(0, isReady ? -apart : 0).Active = commission.IsPurchased;
        CompleteButton.At(0, apart - MarkInset / 2f).Active = isReady;
        CompleteNotiIcon.SetShown(isReady);
    }
}
