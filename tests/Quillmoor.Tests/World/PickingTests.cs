/*
 * Checks what a tap leads to in a running inn. The tests tap a body, hand a list of hits to
 * FingerProcedure, or call the click handler directly, and let time pass with Play where the
 * reaction is timed.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.QuietInn;

namespace Quillmoor.Tests.WorldTests;

public sealed class PickingTests : IDisposable
{
    private readonly QuietInn inn = new();

    public void Dispose() => inn.Dispose();

    [Fact]
    public void GuestsAndStaffAnswerATapButOnlyGuestsRunTheirHandler()
    {
        HeroActor citizen = AddGuest("CitizenBaker_01", x: -4, ActorFoeType.Citizen), hero = AddGuest(x: 4), staff = Lobby.NpcActors[0];
        List<HeroActor> handled = [];
        foreach (HeroActor body in (HeroActor[])[citizen, hero, staff])
        {
            body.SetClickEventHandler(() => handled.Add(body));
            Tap(body.Owner);
            Assert.NotEmpty(body.InnHeadEvent.SpeechBubbleManager.SpeechBubble!.Message.Text);
            Assert.Equal(new Color(1, 0, 0), body.Owner.Find<MeshBody>()!.Material.Outline);
            Assert.True(Game.HeroVoiceSoundControl.IsPlayingSoundExists());
            Play("wait 2");
            Assert.True(body.actionControl.IsPlaying("Stand_01"));
        }

        // Staff give the same bubble, outline and voice as guests, but their handler is not
        // called.
        Assert.Equal([citizen, hero], handled);
    }

    [Fact]
    public void AFingerGoesThroughNoblesAndWhatIsNotPickable()
    {
        HeroActor noble = AddGuest("NobleDuke_01", side: ActorFoeType.Noblesse), busy = AddGuest(), guest = AddGuest();
        busy.DisablePicking();
        busy.CreateDrinkProp();
        // The busy guest holds a prop that has a hit box of its own, so the box is taken that lies
        // directly under the actor and not deeper in the tree.
        List<Hit> hits = [.. new Actor[] { noble, busy, busy.HoldingProp!, guest }.Select(
            actor => new Hit(actor.Owner.FindAll<PickingHitBox>().First(box => box.Owner.Parent == actor.Owner).Owner.Get<Collider>()!, default, 0))];

        Assert.Same(guest, FingerProcedure.GetPickingType(hits)!.AttachedActor);
        // Without the guest at the end nothing is left: the noble, the body with picking disabled
        // and the held prop are all passed over.
        Assert.Null(FingerProcedure.GetPickingType(hits[..^1]));
    }

    [Fact]
    public void OnlyARunningMonsterIsKnockedOutByATap()
    {
        HeroActor monster = AddGuest("Goblin_01", x: -4, ActorFoeType.Enemy);
        monster.SetInnSpawnClickHandler();
        // The monster stands still, so this tap brings no hammer.
        monster.UserClickEvent!();
        Assert.Null(Scene.Find<PropActor>());

        monster.moveControl.SetRunDirectTargetPosition(monster.Position + Vector3.UnitX * 8);
        monster.UserClickEvent();
        PropActor hammer = Scene.Find<PropActor>()!;
        // The blow comes with a delay: after .4 the monster has stopped but lives, and by .7 it is
        // down and the hammer is gone.
        Play("wait .4");
        Assert.Equal((true, HeroActorStateType.Stand), (monster.AmIAlive, monster.actorState.type));
        Play("wait .3");
        Assert.Equal((false, HeroActorStateType.Down), (monster.AmIAlive, monster.actorState.type));
        Assert.False(hammer.Exists());
    }
}
