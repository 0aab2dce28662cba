/*
 * Walks a written way through the screens, to reach places that random taps seldom find. The way
 * is cut into a queue of stops, and each GoOn takes one, steps the game until it can be done and
 * returns a line on what it did. A stop that never comes empties the queue, so the outing ends
 * without an error. Questions that come up meanwhile are settled by Answer. SeeThrough and
 * EndFight stand by themselves and can be used without a way.
 */
using Quillmoor.Tests.AppTests;
using Quillmoor.Tests.QuestsTests;
using Quillmoor.Tests.Road;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>Taps one thing after the other, as they come, and says yes to what is asked on the way. Ends where something is missing.</summary>
/// <param name="way">
/// Names of things, as scripts write them. Of two with a bar between them, either will do. What follows "type" is written into the last one;
/// what follows "down" is scrolled to its end. "win" and "lose" end a fight, "play" wins a game in the inn.
/// </param>
internal sealed class Outing(string name, string way, Random dice)
{
    /// <summary>
    /// All counted in frames, sixty to a second: the first stop is given 2 seconds and a later one
    /// 10, and a question is answered every three quarters of a second.
    /// </summary>
    private const int FramesToSetOut = 120, FramesOfPatience = 600, FramesToRest = 20, FramesToAnswer = 45, FramesToTryAgain = 150;
    /// <summary>
    /// FramesToBegin makes 20 seconds. PlentyOfNotches is no time but turns of the wheel, enough to
    /// come to the end of a list.
    /// </summary>
    private const int FramesToSeeThrough = 200, HalfASecond = 30, FramesToBegin = 20 * 60, PlentyOfNotches = 50;

    /// <summary>For all waves of a stage, which come by the clock. The endless dungeon has more.</summary>
    private const int MostFramesOfAFight = 60 * 60;

    /// <summary>
    /// Public, like the next one, so that other lists of ways can use it. Neither has a comma
    /// before Match, which brings its own.
    /// </summary>
    public const string Arena = "Arenas/Group, Arenas/Arena, FightButton, EnterButton" + Match;

    public const string HonorArena = "Arenas/Group, Arenas/Honor arena, UiWinHonorArenaPreview/EnterButton, "
        + "UiWinHonorArena/FightButton, EnterButton, UIWinPopUpHonorArenaMatchingList/EnterButton" + Match;

    /// <summary>
    /// Both begin with a comma because they are hung onto a last stop. One outing sees both
    /// endings: a match is won and the next one lost, while a fight is lost, taken up again after
    /// the rebirth and then won.
    /// </summary>
    private const string Match = ", win, GetRewardButton, Next, lose", Fight = ", lose, RebirthButton, OK, win, GetRewardButton";

    /// <summary>
    /// The first two end in a space because something follows them: "type Moths" writes Moths. The
    /// other three must be the whole stop, so nothing in the game that bears one of these names can
    /// be tapped by a way.
    /// </summary>
    private const string Typing = "type ", Scrolling = "down ", Winning = "win", Losing = "lose", Playing = "play";

    /// <summary>Where wild taps seldom lead.</summary>
    public static readonly (ScreenType From, string Name, string Way)[] All =
    [
        (ScreenType.ScenarioDungeon, "the campaign", "Normal/Dungeon 1/Button, Ready, EnterButton" + Fight),
        (ScreenType.ScenarioDungeon, "the daily dungeon", "DungeonMenu/Daily, Ready, EnterButton" + Fight),
        (ScreenType.ScenarioDungeon, "the goblins", "GuerrillaDungeonButton, Ready, EnterButton" + Fight),
        (ScreenType.ScenarioDungeon, "the visitor", "DungeonMenu/Event/Button|SummerEventDungeonButton, Ready, EnterButton" + Fight),
        (ScreenType.ScenarioDungeon, "the endless dungeon's reserves", "DungeonMenu/Endless, UiWinInfinite/EnterButton, "
            + "UiWinPopupInfiniteDungeonPartySelection/EnterButton, UiWinPopupInfinitePlaySetting/EnterButton, UsePotion/StandardIcon, "
            + "UiWinPopUpSelectHelpItem/Slot 0/StandardIcon, OK, HeroTag, UiWinPopupHeroTagDialog/Heroes/StandardIcon, Fighters/StandardIcon"),
        (ScreenType.ScenarioDungeon, "the endless dungeon", "DungeonMenu/Endless, UiWinInfinite/EnterButton, "
            + "UiWinPopupInfiniteDungeonPartySelection/EnterButton, UiWinPopupInfinitePlaySetting/EnterButton"),
        (ScreenType.ScenarioDungeon, "the endless shop", "DungeonMenu/Endless, UiWinInfinite/Shop, UiWinInfiniteShop/Buy, Again"),
        (ScreenType.ScenarioDungeon, "the arena", Arena),
        (ScreenType.ScenarioDungeon, "the honor arena", HonorArena),
        (ScreenType.ScenarioDungeon, "the hall of fame", "Arenas/Group, Arenas/Honor arena, HallOfFame, UIWinPopUpHonorArenaHallOfFame/Mascot, OK"),
        (ScreenType.ScenarioDungeon, "other rivals", "Arenas/Group, Arenas/Honor arena, UiWinHonorArenaPreview/EnterButton, "
            + "UiWinHonorArena/FightButton, EnterButton, RefreshButton, RefreshButton"),
        (ScreenType.ScenarioDungeon, "the other world", "To honor, Skip"),
        (ScreenType.ScenarioDungeon, "another party", "Normal/Dungeon 1/Button, Ready, PartySettingButton, "
            + "UIWinPopUpPartyModification/InventoryIconHero, FormationButton, FormationListItem/Upgrade, OK, OK, OK, OKButton"),
        (ScreenType.ScenarioDungeon, "a sweep", "Normal/Dungeon 1/Button, Ready, PotionButton, UiWinPopUpSelectHelpItem/StandardIcon, OK, "
            + "AllTickets|EnterButton, OK"),
        (ScreenType.Exploration, "a free spot", "Offer/Rows/Explore, Modify, Hero/StandardIcon, Hero/StandardIcon, Hero/StandardIcon, OK, Start"),
        (ScreenType.Exploration, "a taken spot", "Buttons/Finish|Buttons/Cancel, Retry, Start, Buttons/Finish"),
        (ScreenType.Inn, "the coming invasion", "AdventPrepare, UiWinPopUpAdventPrepare/Start|UiWinPopUpAdventPrepare/Collect"),
        (ScreenType.Inn, "the invasion", "AdventDungeon, UiWinPopUpAdventDungeonMap/Dungeon 1/Button, Ready|Battle, EnterButton" + Fight),
        (ScreenType.Inn, "an event's quest", "EventQuestIndicator/Button, Accept|Complete, OK"),
        (ScreenType.Inn, "the summons", "TopPanel/Shop, PurchaseButton, Again, Again"),
        (ScreenType.Inn, "the honor shop", "MenuCategory_CashShop, MenuItem_HonorShop, UIWinHonorShop/Buy, Again"),
        (ScreenType.Inn, "the lucky shop", "MenuCategory_CashShop, MenuItem_LuckyShop, Equipment/Buy, OK"),
        (ScreenType.Inn, "cake", "MenuCategory_Inn, MenuItem_TrainingRoom, Hero/StandardIcon, Stepper/Plus, Reinforce/OK"),
        (ScreenType.Inn, "evolution", "MenuCategory_Inn, MenuItem_TrainingRoom, Evolve tab/Picture, Hero/StandardIcon, Evolve/OK"),
        (ScreenType.Inn, "fusion", "MenuCategory_Inn, MenuItem_TrainingRoom, Enhance tab/Picture, Hero/StandardIcon, Enhance/OK, "
            + "WinPopUpHeroSkillEnhance/Hero/StandardIcon, WinPopUpHeroSkillEnhance/OK"),
        (ScreenType.Inn, "training", "MenuCategory_Inn, MenuItem_TrainingRoom, Train tab/Picture, Dummy/Finish|Dummy/Collect, "
            + "WinPopUpHeroTrainingResult/OK, Dummy/Start, Hero/StandardIcon, UiWinPopUpSelectTrainee/OK"),
        (ScreenType.Inn, "the guild's hall", "MenuCategory_Guild, Hall tab/Picture, Floor/Help|Floor/Start, Hero/StandardIcon, OK"),
        (ScreenType.Inn, "the guild's builders", "MenuCategory_Guild, Hall tab/Picture, Floor/Details|Floor/Complete, Boost|Worker|OK, Boost"),
        (ScreenType.Inn, "the guild's book", "MenuCategory_Guild, Check in, Collect, UiWinPopUpGuildAttendCheck/OK, "
            + "Manage tab/Picture, Manage members, Member/Expel"),
        (ScreenType.Inn, "the guild's door", "MenuCategory_Guild, Manage tab/Picture, Leave|Change join type|Join requests|Close guild, "
            + "Public|Private|Applicant/Accept, OK"),
        (ScreenType.Inn, "a guild of one's own", "MenuCategory_Guild, Manage tab/Picture, Leave, OK, OK, MenuCategory_Guild, Create tab/Picture, "
            + "Line/Name, type Moths, Found guild, UiWinSimpleConfirmUseGem/OK, OK, Manage tab/Picture, Close guild, OK, OK"),
        (ScreenType.Inn, "other guilds", "MenuCategory_Guild, Find tab/Picture, Found/Join, Requests tab/Picture, Take back"),
        (ScreenType.Inn, "the guild shop", "MenuCategory_Guild, Guild shop, UiWinGuildShop/Buy"),
        (ScreenType.Inn, "the broker", "MenuCategory_Management, Return, UiWinMercenaryTrade/Hero/StandardIcon, UiWinMercenaryTrade/OK, "
            + "WinHighGradeIncludedNotification/OK, UiWinMercenaryTradeResult/OK"),
        (ScreenType.Inn, "the wardrobe", "MenuCategory_Management, Hero/StandardIcon, Weapon slot/StandardIcon, Equip|Take off"),
        (ScreenType.Inn, "a sale", "MenuCategory_Management, Equipment tab/Picture, Gear/StandardIcon, EquipmentInfoPanel/Sell, OK"),
        (ScreenType.Inn, "a game machine", "MenuCategory_Inn, MenuItem_GameRoom, Guests tab/Picture, Machine/Start, Hero/StandardIcon, "
            + "UiWinPopUpSelectGameMachineUser/OK, Machine/Cancel, OK, Machine/Start, Hero/StandardIcon, "
            + "UiWinPopUpSelectGameMachineUser/OK, Machine/Finish, UiWinPopUpGameMachineResult/Again"),
        (ScreenType.Inn, "the slot machine", "MenuCategory_Inn, MenuItem_GameRoom, Slot machine/Play, Lines/Key 1, Stakes/Key 1, "
            + "Spin, Spin, Spin, UiWinSlotMachine/Close"),
        (ScreenType.Inn, "the prizes", "MenuCategory_Inn, MenuItem_GameRoom, Prizes tab/Picture, Prizes/Buy, OK, Prizes/Buy, OK"),
        (ScreenType.Inn, "the anvil", "MenuCategory_Inn, MenuItem_Blacksmith, Slots/StandardIcon|Items/StandardIcon, "
            + "Craft/Start, WinItemCraftResultPopup/OK"),
        (ScreenType.Inn, "the whetstone", "MenuCategory_Inn, MenuItem_Blacksmith, Reinforce tab/Picture, Items/StandardIcon, Reinforce/Start, OK"),
        (ScreenType.Inn, "the scrap heap", "MenuCategory_Inn, MenuItem_Blacksmith, Disassemble tab/Picture, Disassemble/Items/StandardIcon, "
            + "Disassemble/Start, OK, OK"),
        (ScreenType.Inn, "the crucible", "MenuCategory_Inn, MenuItem_Blacksmith, More tab/Picture, Reclassify tab/Picture, "
            + "Reclassify/Items/StandardIcon, Reclassify/Start, UiWinPopUpSelectCatalyst/Items/StandardIcon, OK, OK"),
        (ScreenType.Inn, "the workbench", "MenuCategory_Inn, MenuItem_Blacksmith, More tab/Picture|Modify tab/Picture, "
            + "Workbench/Finish|Workbench/Collect, OK"),
        (ScreenType.Inn, "the tuning forks", "MenuCategory_Inn, MenuItem_Blacksmith, More tab/Picture, Workbench/Start, Item/Choose, "
            + "Items/StandardIcon, OK, Workers/Choose, Hero/StandardIcon, Hero/StandardIcon, Hero/StandardIcon, Hero/StandardIcon, OK, OK"),
        (ScreenType.Inn, "a bed", "MenuCategory_Inn, MenuItem_Bedroom, Bed/Finish|Bed/Start, Hero/StandardIcon|OK, OK"),
        (ScreenType.Inn, "the kitchen", "MenuCategory_Inn, MenuItem_Restaurant, Jobs tab/Picture, Job/Finish|Job/Cancel|Job/Collect, "
            + "Again|OK, Bar/OK, Job/Cancel"),
        (ScreenType.Inn, "the lab", "MenuCategory_Inn, MenuItem_AlchemyRoom, Grid/StandardIcon, Bar/Start, Hero/StandardIcon, Bar/OK, "
            + "Job/Cancel|Job/Finish"),
        (ScreenType.Inn, "the hurried", "BoostCookingIndicator/Button|BoostAlchemyIndicator/Button|BoostModifyingItemIndicator/Button"),
        (ScreenType.Inn, "the builders", "MenuCategory_Inn, MenuItem_Library, Upgrades tab/Picture, Upgrade/Start, "
            + "Hero/StandardIcon, Hero/StandardIcon, Hero/StandardIcon, Hero/StandardIcon, OK"),
        (ScreenType.Inn, "the pub", "MenuCategory_Inn, MenuItem_Pub, Take|Accept|Collect, OK"),
        (ScreenType.Inn, "the tasks", "MenuCategory_Quest, Collect, Weekly tab/Picture, Collect, Achievements tab/Picture, Collect"),
        (ScreenType.Inn, "the mailbox", "InnMenu/Mail, Collect all, OK, Letters tab/Picture, Read"),
        (ScreenType.Inn, "letters", "InnMenu/Mail, Letters tab/Picture, Read, UiWinPopUpReceiveTextMail/Lock, UiWinPopUpReceiveTextMail/Lock, Reply, "
            + "UiWinPopUpSendTextMail/Subject, type Supper, UiWinPopUpSendTextMail/Body, type At eight, UiWinPopUpSendTextMail/Send, "
            + "UiWinPopUpReceiveTextMail/Close, Delete all"),
        (ScreenType.Inn, "the settings", "InnMenu/Arrow, InnMenu/Settings, Night messages/Off, Moving code, Issue"),
        (ScreenType.Inn, "a coupon", "InnMenu/Arrow, InnMenu/Coupon, WinCouponCodeEnter/Code, type 123456, WinCouponCodeEnter/OK"),
        (ScreenType.Inn, "a face for the inn", "MenuCategory_Inn, MenuItem_Library, Profile tab/Picture, Change, "
            + "UIWinPopupAccountMascotSelection/StandardIcon, UIWinPopupAccountMascotSelection/OK"),
        (ScreenType.Inn, "a dear hero", "MenuCategory_Management, Hero/StandardIcon, HeroInfoPanel/Lock, HeroInfoPanel/Lock, Extend, OK"),
        (ScreenType.Inn, "the larder", "MenuCategory_Management, Items tab/Picture, Sell several, Stacks/StandardIcon, Sale bar/OK, OK"),
        (ScreenType.Inn, "the pub's news", "MenuCategory_Inn, MenuItem_Pub, PubListItem/Details, Give up, OK, PubListItem/Accept, OK, Refresh"),
        (ScreenType.Inn, "the guild's notice", "MenuCategory_Guild, Notice/Edit, Notice/Input, type Welcome, Notice/OK, Ranking tab/Picture"),
        (ScreenType.Inn, "the guild's letters", "MenuCategory_Guild, Manage tab/Picture, Write to all, "
            + "UiWinPopUpSendTextMail/Subject, type Supper, UiWinPopUpSendTextMail/Body, type At eight, UiWinPopUpSendTextMail/Send"),
        (ScreenType.Inn, "the guild's applicants", "MenuCategory_Guild, Manage tab/Picture, Join requests, Applicant/Accept, Applicant/Decline, OK"),
        (ScreenType.Inn, "the guild's rules", "MenuCategory_Guild, Manage tab/Picture, Change join type, Public|Private, OK"),
        (ScreenType.Inn, "a lost friend", "MenuCategory_Inn, MenuItem_Lobby, Find tab/Picture|Requests tab/Picture, Friends tab/Picture, "
            + "Friend/Remove, OK, Requests tab/Picture, Accept, Invite tab/Picture, My code"),
        (ScreenType.Inn, "friends", "MenuCategory_Inn, MenuItem_Lobby, Friends tab/Picture, Friend/Send, OK, Find tab/Picture, Stranger/Add"),
    ];

    /// <summary>
    /// Cut at a comma with a space, so neither a name nor a text to be typed may contain the two
    /// together.
    /// </summary>
    private readonly Queue<string> stops = new(way.Split(", "));
    /// <summary>
    /// What was tapped last, null until the first tap. It decides how long the next stop is waited
    /// for and is tapped once more when nothing comes of it.
    /// </summary>
    private SceneObject? last;

    /// <summary>
    /// To be asked before each GoOn, which throws on an empty queue.
    /// </summary>
    public bool IsOver => stops.Count == 0;

    private static bool IsInnGameRunning => MainTopPanel.Instance.EmergencyController.IsRunning;

    /// <summary>
    /// After a lost fight the battle can still be there with nobody alive in it. Asking for a
    /// living friend makes "win" wait until the rebirth has taken place.
    /// </summary>
    private static bool IsFighting => PlayedRun.IsInBattle && PlayedRun.Dungeon.AllFriendList.Exists(friend => friend.AmIAlive);

    /// <summary>Confirms what the last tap has begun, and lets the game ask for it.</summary>
    public static void SeeThrough()
    {
        // Answers at frames 0, 45, 90, 135 and 180, so a question that is already there is settled
        // at once and up to four more can follow.
        for (int frame = 0; frame < FramesToSeeThrough; frame++)
        {
            if (frame % FramesToAnswer == 0) Answer();
            Step();
        }
    }

    /// <summary>As the heroes would in a while.</summary>
    public static void EndFight(bool isWon)
    {
        // Foes of a later wave are not there yet at the start, so the blows are repeated in each
        // frame until the fight is decided, the run is over or a minute has passed.
        for (int frame = 0; frame < MostFramesOfAFight && PlayedRun.IsRunning; frame++)
        {
            // Looked at before the blows, so that nobody is struck once it is decided. The friends
            // are copied into a new list below, because ForEach throws if its own list changes on
            // the way.
            if (PlayedRun.Dungeon.IsStageCleared || PlayedRun.Dungeon.AllPartyDied) break;
            (isWon ? PlayedRun.Foes : [.. PlayedRun.Dungeon.AllFriendList]).ForEach(PlayedRun.Slay);
            Step();
        }
    }

    /// <summary>Gives what it has done, for the message of a failure.</summary>
    public string GoOn()
    {
        // The stop is taken off before it is tried, so it is never tried a second time.
        string stop = stops.Dequeue();
        if (stop.StartsWith(Typing, StringComparison.Ordinal))
        {
            // Nothing is waited for here: the stop before must have tapped the field that takes
            // the text.
            Touch.Type(stop[Typing.Length..]);
            Step();
            return stop;
        }

        if (stop is Winning or Losing or Playing)
        {
            // A game in the inn and a fight are told by different signs. If neither the one nor
            // the other begins in time, the stops after it have lost their ground and are dropped.
            if (!Begins(stop == Playing ? () => IsInnGameRunning : () => IsFighting)) stops.Clear();
            else if (stop == Playing) InnGame.TapAlong();
            else EndFight(stop == Winning);
            return $"on the way to {name}: {stop}";
        }

        if (stop.StartsWith(Scrolling, StringComparison.Ordinal))
        {
            // Only the first list of that name is turned. Where there is none, the outing goes on
            // all the same, since the next stop may be in sight without scrolling.
            if (SceneNames.FindAll(stop[Scrolling.Length..]) is [var list, ..]) Touch.Wheel(SceneNames.MiddleOf(list), -PlentyOfNotches);
            return stop;
        }

        // Before the first tap nothing has been set going that could still bring the thing, so a
        // shorter wait will do.
        int patience = last is null ? FramesToSetOut : FramesOfPatience;
        for (int frame = 1; frame <= patience; frame++)
        {
            // Three things must hold: the last tap has had 20 frames to take effect, the uppermost
            // window, if there is one, is fully open, and something named by the stop can be
            // reached. The choices between bars are thrown together, so with three Accept and one
            // Collect in reach, Collect is drawn once in four times.
            if (frame >= FramesToRest && Stack.Peek() is null or { CurrentState: UiWindow.WindowState.Open }
                && stop.Split('|').SelectMany(SceneNames.FindAll).Where(Hand.CanReach).ToList() is { Count: > 0 } things)
            {
                // Drawn with the given Random, so the same seed picks the same thing when the
                // screens are the same.
                last = things[dice.Next(things.Count)];
                Tap(last);
                return $"on the way to {name}: {stop}";
            }

            // The first answer comes at frame 45, well after the 20 of rest. An OK that the way
            // itself names is therefore tapped as its stop and not used up here.
            if (frame % FramesToAnswer == 0) Answer();

            // It may have been tapped while its window still opened.
            if (frame % FramesToTryAgain == 0 && last.Exists() && Hand.CanReach(last)) Tap(last);
            Step();
        }

        // Reached only when the patience has run out. What comes later would depend on this stop,
        // so the whole rest is given up.
        stops.Clear();
        return $"on the way to {name}, there is no {stop}";
    }

    /// <summary>Whether it does, once all questions before it are answered.</summary>
    private static bool Begins(Func<bool> isRunning)
    {
        // Ends as soon as it runs, so a game that is already running costs no frame.
        for (int frame = 1; frame <= FramesToBegin && !isRunning(); frame++)
        {
            if (frame % FramesToAnswer == 0) Answer();
            Step();
        }

        // Asked once more because the loop also ends when the 20 seconds are over.
        return isRunning();
    }

    /// <summary>Not as the second half of a double click.</summary>
    private static void Tap(SceneObject thing)
    {
        // Waits up to half a second for something at its middle to hear the touch, and stops early
        // if the thing goes away.
        for (int i = 0; i < HalfASecond && thing.Exists() && Touch.HearerAt(SceneNames.MiddleOf(thing)) is null; i++) Step();
        // It may have vanished during the wait, and then it has no middle to press.
        if (!thing.Exists()) return;
        Touch.Press(SceneNames.MiddleOf(thing));
        // The game needs a frame between the two to see the finger down before it is lifted.
        Step();
        // The place is asked for again because the thing may have moved under the finger. If the
        // press has done away with it, there is no place to ask for and the finger is lifted at
        // the default one.
        Touch.Release(thing.Exists() ? SceneNames.MiddleOf(thing) : default);
        Step();
    }

    /// <summary>Says yes to questions and no to offers.</summary>
    private static void Answer()
    {
        // The uppermost window decides, by the first line that fits it. The shop's prize is the
        // one pop-up left alone, and with no window or any other kind there is no name to look
        // for.
        string[] answers = Stack.Peek() switch
        {
            UiWinStoryPlayer => ["Skip"],
            UiWinPackageOffer => ["Close"],
            UiPopUp and not UIWinPopUpShopPrize => ["OK"],
            _ => [],
        };
        // If the button cannot be reached yet, nothing is tapped; the loops that call this come
        // back to it after another 45 frames.
        if (Monkey.Reachable().Find(box => answers.Contains(box.Owner.Name)) is { } answer) Monkey.Tap(answer);
    }
}
