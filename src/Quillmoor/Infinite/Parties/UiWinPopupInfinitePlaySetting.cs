/*
 * Lets the player pick reserves to stay behind before a run, and shows what their power brings.
 * Init ties the picker's list to the run's controller. With a change of picks, OnPicksChanged
 * marks the heroes and asks the controller for power, skipped waves and gold mimic chance.
 * Confirming goes to the shared Enter of the party selection window, after a question if the picks
 * skip nothing. The marks are set on the party's own heroes, so they are cleared when the window
 * closes.
 */
namespace Quillmoor;

/// <summary>Reserves may stay behind, whose power skips the first waves and lures gold mimics. Only for who has been further in before.</summary>
public sealed class UiWinPopupInfinitePlaySetting : TallPopUp
{
    public Label SkipWaveDescLabel, CancelButtonLabel, ConfirmButtonLabel;
    public Label MaxWaveLabel, SkipWavePowerTitleLabel, GoldMimicProbTitleLabel, SkipWavePowerLabel, GoldMimicProbLabel;

    /// <summary>The run's controller keeps the list of those who are picked, so that its figures follow it.</summary>
    public HeroPicker Picker;

    private InfiniteStatusInfo _info = null!;
    private int _round;
    private Party _party = null!;
    private UIWinPopUpDungeonControlInterface _partyControl = null!;
    private ItemInstance? _helpItem;

    private static InfiniteDungeonController Controller => Game.InfiniteDungeonController;

    /// <param name="party">A saved one.</param>
    public static UiWinPopupInfinitePlaySetting Create(
        InfiniteStatusInfo statusInfo, UIWinPopUpDungeonControlInterface partyControl, int round, Party party, ItemInstance? helpItem)
    {
        UiWinPopupInfinitePlaySetting window = Push<UiWinPopupInfinitePlaySetting>();
        // The fields must be filled before Init, which reads the best wave and the party.
        window._info = statusInfo;
        window._partyControl = partyControl;
        window._round = round;
        window._party = party;
        window._helpItem = helpItem;
        window.Init();
        window.Show();
        return window;
    }

    public void OnConfirmButtonClicked()
    {
        // Nobody picked, or at least the first wave skipped, needs no question. Index 0 is the
        // first wave, so 0 already counts as skipped. Picks too weak for it lead to the question
        // below, as those heroes would stay behind for no wave.
        if (Picker.Selected.Count == 0 || LastSkippedWave() >= 0)
        {
            EnterDungeon();
            return;
        }

        UiWinSimpleSelection.CreateB2(ConstString.UI_Infinite_SkipWaveConfirm_Title, ConstString.UI_Infinite_SkipWaveConfirm_Message,
            ConstString.Cancel, null, ConstString.UI_Infinite_SkipWaveConfirm_Ok, EnterDungeon, null);
    }

    /// <summary>
    /// An empty list takes the mark from the whole party, whether the run was started or cancelled.
    /// </summary>
    protected override void OnClosedEvent() => MarkSkippers([]);

    private void Init()
    {
        TitleLabel.Text = ConstString.UI_InfinitePlaySetting_Title;
        SkipWaveDescLabel.Text = ConstString.UI_InfinitePlaySetting_SkipWaveDesc;
        MaxWaveLabel.Text = string.Format(ConstString.UI_Infinite_MaxWaveNotification, _info.MaxWave);
        GoldMimicProbTitleLabel.Text = ConstString.UI_InfinitePlaySetting_GoldMimicProbTitle;
        CancelButtonLabel.Text = ConstString.UI_PopUpDungeonResultExit;
        ConfirmButtonLabel.Text = ConstString.BattleMenu_DungeonsEnterButtonLabel;

        // List and best wave go to the controller before the picker starts, because OnPicksChanged
        // gets its figures from there.
        Controller.SetSkipWaveHeroes(Picker.Selected);
        Controller.SetMaxWave(_info.MaxWave);
        // Heroes on the grid can't be picked, though the filter below lets them into the list with
        // the rest of the party. OnPicksChanged shows them as taken.
        Picker.Accepts = hero => !IsInFormation(hero);
        Picker.HeroController.Filter += _party.Heroes.ContainsValue;
        Picker.Init(preselected: null, OnPicksChanged);
        Picker.ShowCaptions(ConstString.UI_Infinite_CandidateHero, ConstString.UI_InfinitePlaySetting_NoCandidatesMessage);
    }

    private void OnPicksChanged()
    {
        MarkSkippers(Picker.Selected);
        // Done again after a change of picks, so that the grid heroes keep their look.
        foreach (InventoryIconContext<HeroData> entry in Picker.HeroController.IconDataList.Where(entry => IsInFormation(entry.TargetData!)))
        {
            entry.IsButtonColorActive = false;
            entry.IsInPartyLabelActive = true;
        }

        List<WaveSpecManager.WaveData> waves = Waves();
        // With nothing skipped the last index is -1, which makes next 0, the first wave.
        int next = LastSkippedWave() + 1;
        // The best wave itself can't be skipped. With a best wave of 24 and 50 waves, next may go
        // up to 22, the 23rd wave; at 23 the skipping is complete. The count of waves guards the
        // end of the list when it is shorter than the best wave.
        bool canSkipMore = next < Math.Min(_info.MaxWave, waves.Count) - 1;
        // The wave number shown is next + 1, held at the last that can be skipped. With a best
        // wave of 24, next 0 shows 1, and both 22 and 23 show 23.
        SkipWavePowerTitleLabel.Text = string.Format(ConstString.UI_InfinitePlaySetting_SkipWavePowerTitle, Math.Min(next + 1, _info.MaxWave - 1));
        // waves[next] is read while canSkipMore holds, which keeps the index inside the list.
        SkipWavePowerLabel.Text = canSkipMore
            ? $"{Controller.GetSkipWaveHeroesPower():n0}/{waves[next].SkipPower:n0}"
            : string.Format(ConstString.UI_Infinite_SkipWaveComplete, BBCodeProcedure.GetBBCode(BBCodeType.Green));
        GoldMimicProbLabel.Text = $"{Controller.GetGoldMimicProb():0.00%}";
    }

    /// <summary>
    /// The whole party goes in as heroes, skippers included; the picks name those of them who stay
    /// behind.
    /// </summary>
    private void EnterDungeon() => UiWinPopupInfiniteDungeonPartySelection.Enter(
        _partyControl, _round, [.. _party.Heroes.Values], Picker.Selected, _party.InstanceID, _helpItem);

    /// <summary>
    /// Tells grid places from reserve places by the hero's position in the party.
    /// </summary>
    private bool IsInFormation(HeroData hero) => PartyRules.IsOnGrid(_party.PositionOf(hero.InstanceID));

    /// <summary>Below 0 for none.</summary>
    private int LastSkippedWave() => Controller.SkippableWaveIndex(Waves(), Controller.GetSkipWaveHeroesPower(), _info.MaxWave);

    /// <summary>
    /// Skip powers come from the wave group of the dungeon's one stage.
    /// </summary>
    private static List<WaveSpecManager.WaveData> Waves() => Game.WaveSpec.GetWaveData(Game.InfiniteDungeonDataManager.GetStageSpec().WaveGroupName);

    /// <summary>
    /// Runs over the party and not over the skippers, so a hero who is no longer picked loses the
    /// mark. Other action types are not named here.
    /// </summary>
    private void MarkSkippers(List<HeroData> skippers)
    {
        foreach (HeroData hero in _party.Heroes.Values)
        {
            if (skippers.Contains(hero)) hero.ActionType.AddActionType(HeroActionType.SkipWave);
            else hero.ActionType.ClearActionType(HeroActionType.SkipWave);
        }
    }

    [Layout("UI2/Window/Infinite/WinPopupInfinitePlaySetting")]
    private static SceneObject Layout()
    {
        const int margin = 14, width = Inside - margin * 2, font = InfiniteTexts.FactFont, factHeight = InfiniteTexts.FactHeight;
        // Room for the description, three lines and a margin above and below: 62 + 3 * 44 + 28 =
        // 222. Another line in the card needs another factHeight.
        const int descHeight = 62, cardHeight = descHeight + factHeight * 3 + margin * 2;
        const float iconScale = .78f;
        int half = Kit.Share(Inside, 2, Gap);
        // Picker and Places are made first, as RowsOfFive writes the holders into them.
        UiWinPopupInfinitePlaySetting win = new() { Picker = new() { Places = new() { IconType = HandlerType.Hero } } };
        SceneObject places = PartyKit.RowsOfFive("Skippers", InfiniteRules.MostSkippers, iconScale, out win.Picker.Places.IconHolders)
            .With(win.Picker.Places);
        // The height is read from the finished rows, since it depends on their number and the icon
        // scale. The hero list below takes what card, rows and two gaps leave of Room.
        int placesHeight = places.Get<Widget>()!.Height;
        return win.Form(
            [
                Kit.Card("Facts", Inside, cardHeight, Kit.Vertical("Lines", 0,
                    Kit.Text("About", font, width: width, height: descHeight).Into(out win.SkipWaveDescLabel),
                    Kit.Text("Best", font, width: width, height: factHeight, color: Hue.Heading).Into(out win.MaxWaveLabel),
                    InfiniteTexts.Fact("Power", width, out win.SkipWavePowerTitleLabel, out win.SkipWavePowerLabel),
                    InfiniteTexts.Fact("Mimics", width, out win.GoldMimicProbTitleLabel, out win.GoldMimicProbLabel))),
                places,
                win.Picker.BuildList(Inside, Room - cardHeight - placesHeight - Gap * 2),
            ],
            Kit.Button("Cancel", half, Tone.Wood, win.OnButtonClicked_Base_Close).Into(out win.CancelButtonLabel),
            Kit.Button("EnterButton", half, Tone.Leaf, win.OnConfirmButtonClicked, icon: "swords").Into(out win.ConfirmButtonLabel));
    }

    [Sample]
    private static void Sample()
    {
        InfiniteDungeonStageSpec stage = Game.InfiniteDungeonDataManager.GetStageSpec();
        // Round 2 and the best wave of 24 come from the sample status, so there are waves to skip.
        Create(InfiniteSamples.Status(), new UIWinPopUpDungeonInfinitePartyControl(stage), round: 2, InfiniteSamples.Party(), helpItem: null);
    }
}
