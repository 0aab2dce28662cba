/*
 * Takes one spot through its states. UpdateFrom looks for a party here and shows either the offer
 * or the trip, ShowTime turns OnGoing into Completed, and Rest holds the spot in Ready while faces
 * fly, until UpdateSelf reads everything afresh. Finishing and cancelling go to the server, and
 * the spot changes in the callback. The field exploration is filled by ShowParty and cleared when
 * no party is found, so code that reads it with ! needs a party on show.
 */
namespace Quillmoor;

/// <summary>One place to explore: a portal, and a card that offers the trip or shows the party that is on it.</summary>
public sealed partial class UiExplorationRegionSpot : SceneComponent
{
    /// <summary>What finishing at once costs in the tutorial, which hands them out.</summary>
    public const int GemsInTutorial = 100;

    private const float FlightSeconds = .5f, SecondsApart = .2f, TickSeconds = .2f;

    public SceneObject PortalPos, ReadyArea, PlayingArea, CancelButton, ImmediatelyCompleteButton;
    public Label SpotName_Ready, ExploreButtonLabel, SpotName_Playing, TimeLeft, ImmediatelyCompleteButtonText;
    public ProgressBar ProgressBar;
    public Sprite ImmediatelyCompleteButtonGem;
    public List<SceneObject> HeroIcons = [];
    public List<UITexture> HeroIconTextures = [];
    public StandardIconDefaultHolders AcquirableItems;
    public QuestNotiIconControl MainQuestNotiIcon, GreenPoint;
    public UiExplorationRegionSpotGuerrillaInfo GuerrillaInfo;

    private ExplorationInfo? exploration;
    /// <summary>
    /// What the icons show now, or null before the first time, so that they are rebuilt only on a
    /// change.
    /// </summary>
    private ItemDropSetSpec? shownFinds;
    private FrameTask? timer;

    /// <summary>
    /// Open and Locked answer a tap on the portal, OnGoing and Completed one on the finish button,
    /// Ready neither.
    /// </summary>
    public enum State { Locked, Open, Ready, OnGoing, Completed }

    /// <summary><see cref="State.Ready"/> while a party is flying out or home.</summary>
    public State CurrentState { get; private set; } = State.Open;

    /// <summary>The spot's easy row.</summary>
    public ExplorationSpec TargetSpec { get; private set; } = null!;

    public void UpdateSelf() => UpdateFrom(TargetSpec);

    public void UpdateFrom(ExplorationSpec spec)
    {
        TargetSpec = spec;
        SpotName_Ready.Text = SpotName_Playing.Text = Game.LocationNameLangSpec.FindByName(spec.UiSubNameId);
        ExploreButtonLabel.Text = ConstString.UI_ExploreButton;
        // Matches by spot, so a party on any of its difficulties turns up here.
        if (Game.ExplorationManager.FindDungeonPartyInfo(spec.UniqueIndex) is { } info)
        {
            UpdateFrom(info);
            return;
        }

        exploration = null;
        CurrentState = Game.PlayerData.ExplorationRegionDataManager.IsUnlocked(spec.UniqueIndex) ? State.Open : State.Locked;
        ReadyArea.Active = CurrentState == State.Open;
        PlayingArea.Active = false;
        HideMainNotiIcon();
        if (CurrentState == State.Locked) return;
        ShowAcquirableItems();
        TryShowMainNotiIcon(spec.UniqueIndex);
    }

    public void UpdateFrom(ExplorationInfo info)
    {
        ShowParty(info);
        ShowControls(true);
        CurrentState = State.OnGoing;
        // Has to follow both lines above: for a trip that is over it sets Completed and hides the
        // cancel button, which they would undo.
        ShowTime();
        // A hidden spot starts no timer; Activated does so when it appears.
        if (Owner.ActiveInTree) StartTimer();
    }

    public void OnSpotClicked()
    {
        // The push is handed over without being run, so it looks for the party only when it is
        // started.
        if (CurrentState == State.Open) UiWinPopUpExplorationReady.Create(TargetSpec, OpenPortalAndPushParty(), selectedParty: null);
        if (CurrentState == State.Locked) UiWinSimpleNotification.CreateA1(ExplorationRegionDataManager.UnlockCondition(TargetSpec.UniqueIndex));
    }

    public void OnImmediatelyCompleteButtonClicked()
    {
        if (CurrentState is not (State.OnGoing or State.Completed)) return;
        int gems = GemCost();
        // A finish that costs nothing needs no question.
        if (gems == 0) Finish(gems);
        else JobProcedure.AskToFinishNow(gems, exploration!.EndTime, Finish);
    }

    /// <summary>
    /// IsOver goes along as a function, so it can be asked again when the player answers, by which
    /// time the trip may have ended.
    /// </summary>
    public void OnCancelButtonClicked() => JobProcedure.AskToCancel(ConstString.UI_Exploration_CancelMsg, () => IsOver, () => Finish(gems: 0),
        () => Game.Network.Exploration.Cancel(new() { ExplorationId = exploration!.InstanceID }, OnCancelled));

    public IEnumerator<Wait> OpenPortalAndPushParty()
    {
        if (Game.ExplorationManager.FindDungeonPartyInfo(TargetSpec.UniqueIndex) is not { } info) yield break;
        Rest();
        ShowParty(info);
        // Listed before they are hidden, because ShownFaces finds only active ones. Each then
        // appears as it leaves the portal.
        List<SceneObject> faces = ShownFaces();
        faces.ForEach(face => face.Active = false);
        foreach (SceneObject face in faces)
        {
            face.Active = true;
            face.Position = PortalPos.Position;
            Tween.Move(face, Vector3.Zero, FlightSeconds, Clock.Game);
            yield return Wait.Seconds(SecondsApart);
        }

        // The loop has already waited .2 after the last start; another .3 completes that face's
        // flight of .5.
        yield return Wait.Seconds(FlightSeconds - SecondsApart);
        UpdateSelf();
    }

    public IEnumerator<Wait> OpenPortalAndReturnParty()
    {
        foreach (SceneObject face in ShownFaces())
        {
            Tween.MoveInWorld(face, PortalPos.Position, FlightSeconds, Clock.Game);
            yield return Wait.Seconds(SecondsApart);
        }

        yield return Wait.Seconds(FlightSeconds - SecondsApart);
        // The party must have been released by now, or it would be found again and shown as still
        // on its way.
        UpdateSelf();
    }

    public void TryShowMainNotiIcon(int stageIndex)
    {
        if (stageIndex == TargetSpec.UniqueIndex && MainQuestNotifyIconChecker.NeedMainQuestNotification(
            PubRareRequestPlayType.DungeonClear, PubRareRequestMissionType.Exploration, stageIndex.ToString(CultureInfo.InvariantCulture)))
        {
            MainQuestNotiIcon.Show();
        }
    }

    public void HideMainNotiIcon() => MainQuestNotiIcon.Hide();

    protected override void Activated()
    {
        StartTimer();
        // Finds that have been shown once prove that TargetSpec is set, which FindsAt needs.
        if (shownFinds is not null) ShowAcquirableItems();
    }

    private bool IsOver => exploration!.EndTime <= TimeManager.Now;

    private int GemCost()
    {
        // The fixed price holds only while the trip runs. One that is over is priced like any
        // other.
        if (!IsOver && Game.TutorialManager.IsPlayingTutorial && !Game.PlayerData.AccountData.IsExplorationTutoCleared) return GemsInTutorial;
        // The table counts in minutes: 30 become 1800 seconds.
        int seconds = Game.ExplorationSpec.GetSpec(exploration!.ExplorationIndex).RunningTimeMin * 60;
        return JobProcedure.GetGemCost(WorkType.Exploration, exploration.EndTime, seconds);
    }

    private void Finish(int gems)
    {
        // Kept apart from the field, so that the callback releases the party it asked about even
        // if the spot shows another by then.
        long id = exploration!.InstanceID;
        Game.Network.Exploration.Finish(new() { ExplorationId = id, GemCost = gems }, result =>
        {
            // Gems are taken off only once the answer is there.
            if (gems > 0) AccountProcedure.Pay(CostType.Gem, gems);
            AccountProcedure.IncreaseGem(result.RewardGem);
            foreach (ItemInfo item in result.RewardItems) Game.PlayerData.InventoryData.AddItem(item.Unpack(Game.ItemGenSpec), isNew: true);
            Rest();
            // Both flights are passed on unrun. The first one ends in UpdateSelf and so has to run
            // after this call has released the party; the second looks for whatever party is
            // registered when it starts.
            Game.ExplorationManager.FinishExplorationAndShowResultWindow(id, result, OpenPortalAndReturnParty(), OpenPortalAndPushParty());
            Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.CompletedExplorationCount, 1);
        });
    }

    private void OnCancelled()
    {
        Rest();
        // Released before the flight home, whose UpdateSelf then finds the spot free. The field
        // still holds the party here, since it is cleared only by that update.
        Game.ExplorationManager.CancelExploration(exploration!.InstanceID);
        Game.Run(OpenPortalAndReturnParty());
    }

    /// <summary>Takes no taps until the party has flown.</summary>
    private void Rest()
    {
        CurrentState = State.Ready;
        ShowControls(false);
        GreenPoint.Hide();
    }

    private void ShowControls(bool isShown) => ImmediatelyCompleteButton.Active = ProgressBar.Owner.Active = CancelButton.Active = isShown;

    /// <summary>They change when a visitor comes or goes.</summary>
    private void ShowAcquirableItems()
    {
        ItemDropSetSpec? finds = ExplorationManager.FindsAt(TargetSpec);
        // Also ends here if there is no set and none was shown before.
        if (finds == shownFinds) return;
        shownFinds = finds;
        RewardIconProcedure.InitIconsWithDropSets(AcquirableItems, [finds]);

        // A drag that begins on them moves the map.
        foreach (StandardIconHandler icon in AcquirableItems.Icons) icon.Owner.Get<TouchBox>()!.Enabled = false;
    }

    private void ShowParty(ExplorationInfo info)
    {
        exploration = info;
        ReadyArea.Active = false;
        PlayingArea.Active = true;
        HideMainNotiIcon();
        List<HeroData> members = ExplorationManager.MembersOf(info);
        foreach ((int i, SceneObject icon) in HeroIcons.Index())
        {
            // Stops a flight still under way, which would carry the face off again after it is put
            // back in its place.
            Tween.KillAll(icon);
            // With 2 members, faces 0 and 1 show and the rest are hidden.
            icon.At(0, 0).Active = i < members.Count;
            if (i < members.Count) Game.FaceIconTextureResourceManager.SetTexture(HeroIconTextures[i], members[i].HeroSpec.FaceIconName);
        }
    }

    private List<SceneObject> ShownFaces() => [.. HeroIcons.Where(icon => icon.Active)];

    private void StartTimer()
    {
        // The old task goes first, so that two don't tick for one spot. Outside OnGoing this only
        // stops it.
        timer?.Stop();
        if (CurrentState == State.OnGoing) timer = Run(UpdateTimer());
    }

    private IEnumerator<Wait> UpdateTimer()
    {
        // Ends by itself at the next check after ShowTime has set Completed or Rest has set Ready.
        while (CurrentState == State.OnGoing)
        {
            ShowTime();
            yield return Wait.RealSeconds(TickSeconds);
        }
    }

    private void ShowTime()
    {
        TimeSpan left = exploration!.EndTime - TimeManager.Now, whole = exploration.EndTime - exploration.StartedTime;
        bool isOver = left <= TimeSpan.Zero;
        if (isOver) CurrentState = State.Completed;
        // The share of the way that is done: 15 minutes left of 60 give (60 - 15) / 60 = .75. A
        // trip that is over is tested first, so the zero length that BringAllBack leaves is not
        // divided by.
        ProgressBar.Value = isOver ? 1 : (float)((whole - left) / whole);
        TimeLeft.Text = isOver ? ConstString.Complete : DurationUIProcedure.GetDurationLabel(left);
        ImmediatelyCompleteButtonText.Text = isOver ? ConstString.ToComplete : ConstString.UI_ImmediatelyCompleteText;
        ImmediatelyCompleteButtonGem.SpriteName = isOver ? "gift" : Kit.IconOf(CostType.Gem);
        // Centred once it stands alone; beside the cancel button it sits 29 to the left.
        ImmediatelyCompleteButton.At(isOver ? 0 : FinishX, 0);
        CancelButton.Active = !isOver;
        GreenPoint.SetShown(isOver);
    }
}
