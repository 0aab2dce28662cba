/*
 * Checks the creation of figures through the actor controller: where a new body waits, what it can
 * do before it joins a level, and how a missing template ends.
 */
namespace Quillmoor.Tests.ActorsTests;

public sealed class ActorCreationTests(Inn inn) : BodyTest(inn)
{
    [Fact]
    public void ANewBodyWaitsOutOfSightAndWithoutARecordOnlyCheers()
    {
        ActorContainer made = new();
        Inn.Finish(Game.ActorController.CreateActor("Tansy_01", made, isCloseUp: true));
        HeroActor body = made.Actor!;
        Assert.Equal(ClientConstants.CameraInvisiblePosition, body.Position);

        // The body stands in no level here, yet a cheer must lead back to Stand and an idle motion
        // must last ten seconds.
        body.Init();
        body.actionControl.BattleCry();
        UntilState(body, HeroActorStateType.Stand);
        body.actionControl.IdleMotionBegin();
        Inn.Frames(10 * Second);
        Assert.True(body.actorState.IsIdle);
        body.Owner.DestroyNow();
        // Position can still be read after the scene object is gone, and gives the default.
        Assert.Equal(default, body.Position);
    }

    [Fact]
    public void AMissingTemplateFailsAndLeavesNoBody()
    {
        HeroActorSpec row = Game.HeroActorSpec.FindByName("Grub_02")!;
        // The row stays findable by its unique name, so creation fails at the template and not at
        // the lookup.
        row.PrefabName = "Nobody_01";
        ActorContainer made = new();
        FrameTask making = Game.ActorController.Run(Game.ActorController.CreateActor(row.ActorUniqueName, made));
        Inn.Finish(Outcome());
        Assert.True(making.HasFailed);
        Assert.Null(made.Actor);

        IEnumerator<Wait> Outcome()
        {
            yield return Wait.ForOutcome(making);
        }
    }

    [Fact]
    public void EveryWarningSkinOfTheSkillsIsKnown()
    {
        foreach (SkillSpec skill in GameTables.Load<SkillSpec>("SkillSpec_Data").GetAllSpecList())
            if (skill.UsePickingCancel) Assert.Contains(skill.PickingNotiMaterial, WarmUpMaterialControl.WarningSkins);
    }
}
