/*
 * Makes heroes speak, shout and fall in a QuietInn and checks which bubbles show and which sounds
 * are heard. Speech is started by picking a hero, by an event given to the SpeechGenerator, or by
 * a direct call. After a step, BubbleOf tells what floats over the head and SoundRecorder.Voices
 * what was played. xUnit makes a new instance of the class for each test, so each has its own inn,
 * disposed of at its end.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.QuietInn;

namespace Quillmoor.Tests.ActorsTests;

public sealed class SpeechTests : IDisposable
{
    private readonly QuietInn inn = new();

    public void Dispose() => inn.Dispose();

    [Fact]
    public void ALineIsRepeatedWhileItsEventLastsEvenIfThatEndsUnderATypeWithoutARow()
    {
        HeroActor guest = AddGuest();
        SpeechSpec row = RowOf(guest, SpeechType.SitLoop);
        // The row is changed in place, and the generator works from the same row, so the line
        // comes and is repeated every 4 seconds.
        row.SpeechRate = 1;
        row.SpeechCycle = 4;
        // Without a row for SitEnd, the call that ends the event below has nothing to say and must
        // still stop the cycle.
        Assert.Null(Game.SpeechSpecManager.GetSpeechSpec(SpeechType.SitEnd, row.Personality));

        int cycle = Game.SpeechGenerator.CheckSpeechOnStartingEvent(guest, SpeechType.SitLoop);
        SpeechBubble first = BubbleOf(guest)!;
        Assert.Contains(first.Message.Text, row.Speeches.Select(Game.SpeechLang.FindByName));
        // After 5.5 seconds the line has been repeated once, at 4, and the next is due at 8. The
        // bubble seen now is therefore the second one.
        Play("wait 5.5");
        Assert.False(first.Exists());
        Assert.True(BubbleOf(guest).Exists(), "The end of the first bubble has taken the second with it.");

        Game.SpeechGenerator.CheckSpeechOnTerminatingEvent(guest, SpeechType.SitEnd, cycle);
        // This goes to 9.5 seconds, past the repeat that would have come at 8.
        Play("wait 4");
        Assert.Null(BubbleOf(guest));

        // This time nobody ends the event. The guest is taken away and destroyed, and by the next
        // repeat, at 4 seconds, the cycle has to be gone from the time events by itself.
        cycle = Game.SpeechGenerator.CheckSpeechOnStartingEvent(guest, SpeechType.SitLoop);
        Lobby.RemoveActor(guest);
        guest.Owner.Destroy();
        Play("wait 4.1");
        Assert.False(Game.InGameTimeEventManager.IsRegistered(cycle));
    }

    [Fact]
    public void EveryRowSpeaksAtAMomentThatItsStateReports()
    {
        foreach (SpeechSpec row in Game.SpeechSpecManager.SpecList)
        {
            bool isEnd = row.SpeechType is SpeechType.SleepEnd or SpeechType.SitEnd;
            // The condition splits as end type or else (start type or cycle): a row for an end
            // needs SpeechEndType, and any other needs SpeechStartType or a cycle above zero.
            Assert.True(isEnd ? row.SpeechEndType : row.SpeechStartType || row.SpeechCycle > 0, $"{row.Personality} {row.SpeechType}");
        }
    }

    [Fact]
    public void OneVoiceAnswersAtATimeAndMonstersKeepQuiet()
    {
        HeroActor first = AddGuest(x: -4), second = AddGuest("Pip_01", x: 4), monster = AddGuest("Goblin_01", side: ActorFoeType.Enemy);

        // Both are picked before the same step, so the second asks while the first has the word
        // and gets neither bubble nor voice.
        FingerProcedure.PickingHeroActorBehavior(first);
        FingerProcedure.PickingHeroActorBehavior(second);
        Step();
        Assert.NotNull(BubbleOf(first));
        Assert.Null(BubbleOf(second));
        Assert.Single(SoundRecorder.Voices, sound => sound.Clip.Name.StartsWith("Voice", StringComparison.Ordinal));

        // The second can only be answered once the first voice has ended.
        Until(() => !Game.HeroVoiceSoundControl.IsPlayingSoundExists());
        // The monster is handed a hero's row directly, so its silence can't come from a missing
        // row.
        monster.InnHeadEvent.SpeechBubbleManager.CreateSpeechBubble(RowOf(first, SpeechType.Picking), speechIndex: 0);
        FingerProcedure.PickingHeroActorBehavior(second);
        Step();
        Assert.Null(BubbleOf(monster));
        Assert.NotNull(BubbleOf(second));
        Assert.Contains(SoundRecorder.Voices, sound => sound is { Clip.Name: "HitBlunt_01", Volume: > 0 });
    }

    [Fact]
    public void NothingFloatsOverSomebodyInADoorwayUntilHeIsSeen()
    {
        HeroActor speaker = AddGuest(), worker = AddGuest();
        FingerProcedure.PickingHeroActorBehavior(speaker);
        HeadEventBase[] floating =
        [
            BubbleOf(speaker)!,
            worker.InnHeadEvent.ButtonIndicatorManager.Create(ButtonIndicatorType.BoostCook),
            worker.InnHeadEvent.NotificationEffectManager.Create(NotificationEffectType.GainExp)!,
        ];
        // Goes down and up again: at .1 the items must be hidden though the body still shows
        // faintly, and at 1 they must return. They are hidden by a scale of zero, so they live on
        // in between.
        Assert.All((float[])[1, .1f, 1], opacity =>
        {
            foreach (HeadEventBase item in floating) item.TargetActor.MaterialControl.FadeControl.SetOpacity(opacity);
            Step();
            Assert.All(floating, item => Assert.Equal(opacity == 1 ? Vector3.One : Vector3.Zero, item.Owner.LocalScale));
        });
    }

    [Fact]
    public void ShoutsOfAFightAreFewAndEndWhereNobodyLooks()
    {
        HeroActor fighter = AddGuest();
        Assert.Equal(0, ShoutsAfter(HeroVoiceType.Skill, isSeen: false));
        Assert.Equal(0, ShoutsAfter(HeroVoiceType.Die, isSeen: false));
        Assert.Equal(1, ShoutsAfter(HeroVoiceType.Skill, isSeen: true));
        float unasked = SoundRecorder.Voices[^1].Volume;
        // The same shout straight after the first is held back, even though that one has finished
        // playing. The cry of a death, next, still comes through.
        Assert.Equal(0, ShoutsAfter(HeroVoiceType.Skill, isSeen: true));
        Assert.Equal(1, ShoutsAfter(HeroVoiceType.Die, isSeen: true));
        fighter.HeroData.ActiveSkillController.UseSkill(isTapped: true);
        float asked = Assert.Single(SoundRecorder.Voices, sound => sound.Clip.Name.EndsWith("Shout", StringComparison.Ordinal)).Volume;
        // A shout that nobody asked for has to be audible but at most 70 % as loud as that of a
        // tapped skill.
        Assert.InRange(unasked, .1f, asked * .7f);

        int ShoutsAfter(HeroVoiceType line, bool isSeen)
        {
            SoundRecorder.Voices.Clear();
            // Whether somebody looks is told by the rendered flag of the lobby, where the fighter
            // stands.
            Lobby.Status.SetIsLevelRendered(isSeen);
            Game.HeroVoiceSoundControl.PlaySound(fighter, line);
            Until(() => !Game.HeroVoiceSoundControl.IsPlayingSoundExists());
            return SoundRecorder.Voices.Count(sound => sound.Clip.Name.StartsWith("Voice", StringComparison.Ordinal));
        }
    }

    [Fact]
    public void AFallOfThePartyIsHeardAboveThoseOfTheCrowd()
    {
        HeroActor hero = AddGuest(x: -4), monster = AddGuest("Goblin_01", x: 4, side: ActorFoeType.Enemy);
        // Three bodies fall at the same moment, and only one sound may be heard. Sounds recorded
        // with volume 0 don't count.
        Assert.Equal(1, FallsHeard(hero, monster, monster));
        hero.CheckAsDead();
        monster.CheckAsDead();
        Assert.Equal(1, FallsHeard(hero, monster));

        static int FallsHeard(params HeroActor[] fallen)
        {
            SoundRecorder.Voices.Clear();
            foreach (HeroActor body in fallen) body.soundControl.ActorSound_Down(null);
            return SoundRecorder.Voices.Count(sound => sound is { Clip.Name: "Down_01", Volume: > 0 });
        }
    }

    [Fact]
    public void NoWordsLookOutFromBehindTheBarsAtTheFootOfTheScreen()
    {
        HeroActor guest = AddGuest();
        FingerProcedure.PickingHeroActorBehavior(guest);
        Step();
        SpeechBubble words = BubbleOf(guest)!;
        Assert.True(words.Message.ActiveInTree);

        SceneObject bar = MainTopPanel.Instance.ChatBar.Owner;
        // Puts the bar right over the words, which must then be hidden though the bubble itself
        // remains.
        bar.Position = words.Owner.Position;
        Step();
        Assert.False(words.Message.ActiveInTree);
    }

    [Fact]
    public void WordsStayBelowTheTopBarAsLongAsTheirSpeakerDoes()
    {
        HeroActor guest = AddGuest();
        FingerProcedure.PickingHeroActorBehavior(guest);
        Step();
        SpeechBubble words = BubbleOf(guest)!;
        // UiHeight is in interface units and positions are in world units, so half the height is
        // converted before the two are combined.
        float half = words.UiHeight / 2 / InterfaceRoot.UnitsPerWorldUnit, place = words.Owner.Position.Y;

        // The foot of the bar now cuts the words through their middle. They have to move down by
        // half their height, so that their upper edge meets the foot.
        MoveTopBarTo(place);
        Assert.True(words.Message.ActiveInTree);
        Assert.Equal(place - half, words.Owner.Position.Y, 3f / InterfaceRoot.UnitsPerWorldUnit);

        // A full height below the old middle, the bar has passed the speaker too, so the words
        // disappear and don't slide down any further.
        MoveTopBarTo(place - 2 * half);
        Assert.False(words.Message.ActiveInTree);

        static void MoveTopBarTo(float y)
        {
            MainTopPanel bar = MainTopPanel.Instance;
            // Moves the bar by the distance its foot is off, so that the foot, not the bar's own
            // position, ends at y.
            bar.Owner.Position += Vector3.UnitY * (y - bar.Foot);
            Step();
        }
    }

    /// <summary>
    /// Rows are found by type and personality together, and the guest's personality must have one
    /// for this type.
    /// </summary>
    private static SpeechSpec RowOf(HeroActor guest, SpeechType type) =>
        Game.SpeechSpecManager.GetSpeechSpec(type, guest.HeroData.HeroSpec.Personality)!;

    private static SpeechBubble? BubbleOf(HeroActor guest) => guest.InnHeadEvent.SpeechBubbleManager.SpeechBubble;
}
