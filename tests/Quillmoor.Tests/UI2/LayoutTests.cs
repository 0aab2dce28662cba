/*
 * Logs an account into the game, opens layouts and sample windows one after the other, and gathers
 * what LayoutCheck and TouchCheck find in one shared list of faults. Every test starts with Enter,
 * and calls Rest before it measures a window, since layouts, pictures and server answers need
 * frames to settle. Report puts the place before each fault, and the list is asserted empty only
 * at the end, so one run names them all. The last test turns this round: it builds a sign full of
 * mistakes and expects the checks to name each one.
 */
using Quillmoor.Server;
using Quillmoor.Server.Players;

namespace Quillmoor.Tests.UI2Tests;

/// <summary>Opens every layout of the game and looks for what its window would miss, and for texts that don't fit.</summary>
public sealed class LayoutTests : IDisposable
{
    private const int FramesToRest = 80;
    /// <summary>
    /// Seven digits, so that purses and guild points take up much room wherever a layout shows
    /// them.
    /// </summary>
    private const long FullPurse = 9_999_999;

    private readonly PlayedGame game = new();
    private readonly List<string> faults = [];

    private static SceneObject Root => MainUiConnector.Instance.UiRoot;

    /// <summary>
    /// Log.Written and Launch.Language are static and outlive the test: a handler left behind would
    /// go on filling this instance's list, and a language left behind would reach the next test.
    /// </summary>
    public void Dispose()
    {
        Log.Written -= Note;
        Launch.Language = null;
        game.Dispose();
    }

    [Fact]
    public void EveryLayoutSetsItsFieldsAndBindsItsButtonsAndEveryWindowHasASample()
    {
        Enter(LanguageType.English);
        OptionalParts options = new();
        options.Note(Root);
        // Counts the public fields of ManaGauge as left out once, so that layouts which fill them
        // all don't make them look as if they need not be nullable.
        options.NoteBare<ManaGauge>();
        Report("main view", LayoutCheck.Wiring(Root));
        foreach (string path in Templates.Paths.ToArray())
        {
            SceneObject made = Templates.Create(path, Root)!;
            options.Note(made);
            Report(path, LayoutCheck.Wiring(made));
            // Only the root object of a layout is asked for its window, and the sample is looked
            // up by the plain type name. Layouts without a window need no sample.
            if (made.Get<UiWindow>()?.GetType().Name is { } window && !WindowSamples.All.ContainsKey(window))
                faults.Add($"{path}: {window} needs a method marked [Sample]");
            made.DestroyNow();
        }

        // Has to wait until all layouts are noted, because it compares the fields that were ever
        // filled with those that were ever empty.
        faults.AddRange(options.Faults());
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Theory]
    [InlineData(LanguageType.English)]
    [InlineData(LanguageType.Spanish)]
    [InlineData(LanguageType.Portuguese)]
    public void EveryTextFits(LanguageType language)
    {
        Enter(language);
        // Makes sure that the language has reached the account; otherwise the same texts would be
        // measured three times.
        Assert.Equal(language, Game.PlayerData.AccountData.AccountLang);
        Report("main view", LayoutCheck.Texts(Root));
        foreach ((string name, Action open) in WindowSamples.All)
        {
            open();
            Rest();
            // The sample's name is turned into a type name and sought in the whole interface. A
            // window that never showed up becomes a fault of its own, and the loop goes on with
            // the next sample.
            SceneComponent? shown = Root.FindAll<SceneComponent>().Find(part => part.GetType().Name == WindowSamples.TypeNameOf(name));
            Report(name, shown is null ? ["it has not come"] : LayoutCheck.Window(shown.Owner));
            WindowSamples.Clear();
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>Names, letters and notices: their labels read no markup.</summary>
    [Fact]
    public void WhateverPeopleWriteKeepsToItsPlace()
    {
        Enter(LanguageType.English);
        foreach ((string name, Action open) in WindowSamples.All)
        {
            open();
            Rest();
            // Chosen once, before the texts are replaced: the filter asks for labels that hold
            // text now, and the same labels then take each of the writings in turn.
            List<Label> written = Root.FindAll<Label>().FindAll(label => label is { ReadsMarkup: false, Text.Length: > 0 });
            List<InputField> fields = Root.FindAll<InputField>();
            foreach (string text in Writings.Whole)
            {
                written.ForEach(label => label.Text = text);
                fields.ForEach(field => field.Value = text);
                // The labels have new texts but old measures until a frame has been stepped and
                // drawn, so this must come before the check.
                Loop.Step();
                Loop.Draw();
                Report($"{name}, {text}", written.SelectMany(label => LayoutCheck.Texts(label.Owner)));
            }

            WindowSamples.Clear();
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    /// <summary>
    /// The buttons of a row are tapped in their order with nothing closed in between, so a later
    /// one may lie in a menu that an earlier one opened. A row without buttons checks the view at
    /// rest only.
    /// </summary>
    [Theory]
    [InlineData(ScreenType.Inn, "MenuCategory_Inn", "MenuCategory_CashShop", "InnMenu/Arrow", "InnMenu/To do")]
    [InlineData(ScreenType.ScenarioDungeon, "DungeonMenu/Group")]
    [InlineData(ScreenType.Exploration)]
    public void WhatAFingerTouchesIsWhatItSees(ScreenType view, params string[] opened)
    {
        Enter(LanguageType.English);
        MainViewTargetGroupController.Instance!.ChangeViewTo(view);
        Rest();
        Report("at rest", TouchCheck.StrayTaps(Root));
        foreach (string button in opened)
        {
            PlayedGame.Play($"tap {button}");
            Rest();
            Report(button, TouchCheck.StrayTaps(Root));
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void TheChecksFindWhatIsWrong()
    {
        const int font = 23;
        Enter(LanguageType.English);
        // Each part carries its own mistake. 'Level {0}' at -100 and 'Below' at -110 are only 10
        // apart and overlap, and the picture 'Lid' has a TouchBox on the very spot of the button
        // Idle, so it covers it. The parent is inactive, which keeps the sign asleep while its
        // wiring is checked.
        SceneObject made = Scene.Build(() => Kit.Sign("Broken", 400, 1400, "", null,
            Kit.Text("Cut", font, "Far too long for so little room", width: 80).At(0, 200),
            Kit.Text("Wide", font, "Beyond the sheet").At(150, 100),
            Kit.Card("Card", 60, 60, Kit.Text("Label", font, "Wider than the card")),
            Kit.Text("One", font, "Level {0}").At(0, -100),
            Kit.Text("Long", font, "1240/2,500").At(0, 250),
            Kit.Text("Other", font, "Below").At(20, -110),
            Kit.Text("White", font, "Snow", color: Hue.White, outline: 2).At(0, 300),
            Kit.Text("Grey", font, "Fog", color: Hue.Off).At(0, 350),
            Kit.Button("Idle", 200, Tone.Leaf).At(0, -200).With(new ConditionChecker()),
            Kit.Picture("Lid", "xyzzy", 100).At(0, -200).With(new TouchBox()))
            .With(new Panel { Depth = 5000 }).With(new UiComboBoxButton { Enabled = false }),
            new SceneObject("Asleep", Root) { Active = false });
        // The lists are compared in order, so a change to the order in which LayoutCheck runs its
        // checks fails here too.
        Assert.Equal(
            [
                "UiComboBoxButton.TargetComboBox is not set", "UiComboBoxButton.ButtonLabel is not set", "the button Idle does nothing",
                "nobody paints 'xyzzy'",
            ],
            LayoutCheck.Wiring(made));

        made.Get<UiComboBoxButton>()!.ButtonLabel = new();
        // Wakes the sign, since the checks of a window look at what is shown.
        made.Parent!.Active = true;
        Rest();
        Assert.Equal(
            [
                "'Far too long for so little room' is cut", "'Beyond the sheet' sticks out of Sheet", "'Wider than the card' sticks out of Card",
                "'Level {0}' is not filled in", "'1240/2,500' doesn't part its thousands", "it leaves the screen", "'Snow' has an outline on paper",
                "'Fog' is no ink for paper", "nothing waits for the conditions of Idle", "'Level {0}' lies on 'Below'", "the button Idle is covered",
                "the button Idle is blank",
            ],
            LayoutCheck.Window(made));
    }

    private static void Rest()
    {
        // Pictures and the server take their time, and a window may wait for both.
        UiWindowStack stack = PlayedGame.Stack;
        // An empty stack passes as well: its missing state differs from Opening. The frames after
        // this let movements end, and the final draw gives the checks a finished picture.
        PlayedGame.Until(() => stack.LoadingIndicatorRequested == 0 && stack.Peek()?.CurrentState != UiWindow.WindowState.Opening);
        for (int i = 0; i < FramesToRest; i++) Loop.Step();
        Loop.Draw();
    }

    /// <summary>
    /// The order matters: the language has to be set before the game starts, and the log is
    /// listened to only after the login has come to rest, so what is logged before that is no
    /// fault.
    /// </summary>
    private void Enter(LanguageType language)
    {
        Launch.Language = language;
        game.StartOn("device");
        LayoutCheck.UseRealFonts();
        game.EnterAs(AccountPreset.Late, TakeMuchRoom);
        Rest();
        Log.Written += Note;
    }

    /// <summary>
    /// Handed to the login to change the account on the server's side: a name of 21 characters and
    /// full purses. The player must belong to a guild, or the last line throws.
    /// </summary>
    private static void TakeMuchRoom(Realm realm, Player player)
    {
        realm.Players.Rename(player, "Bartholomew the Great");
        AccountInfo account = player.Account;
        account.gold = account.gem = account.mileage = account.infiniteCoin = account.gameroommedal = account.adventpoint = FullPurse;
        realm.Guilds.Of(player)!.Points = FullPurse;
    }

    private void Report(string place, IEnumerable<string> found) => faults.AddRange(found.Select(fault => $"{place}: {fault}"));

    /// <summary>
    /// Log entries above a warning count as faults, without a place, whichever window was open at
    /// the time.
    /// </summary>
    private void Note(LogKind kind, string text, string stack)
    {
        if (kind > LogKind.Warning) faults.Add(text);
    }
}
