/*
 * EachFrame counts the bodies in the scene and warns unless there is just one. When that one
 * changes, it drops the old button list, gives the new body a level and lists its clips. AddBody
 * only creates and places a body; the next frame finds it like one that came by any other way.
 */
namespace Quillmoor;

/// <summary>A developer's scene: a button for every clip of the one body that stands in it.</summary>
public sealed class CharacaterAnimationControl : SceneComponent
{
    private const int ListWidth = 200, RowHeight = 34, WarningSize = 50;

    private static readonly Vector3 Heart = new(.7f, 1, 0), EyeOffset = new(4, 4, 18);

    private Label warning = null!;
    private SceneObject? list;

    public HeroActor? TargetHeroActor { get; private set; }

    public List<string> AnimationNames { get; } = [];

    /// <summary>How many bodies there are.</summary>
    public int SetCount { get; private set; }

    /// <summary>For <see cref="MainScene.BuildAround"/>.</summary>
    public static SceneObject Build() => TestView.Root("Animations", new CharacaterAnimationControl());

    /// <summary>Puts a body of <c>HeroActorSpec_Data</c> before the camera.</summary>
    public IEnumerator<Wait> AddBody(string actorName)
    {
        // Receives the actor, because an iterator cannot have an out parameter. It may stay empty,
        // and then nothing is placed.
        ActorContainer made = new();
        yield return Wait.For(Game.GlobalObjects.ActorController.CreateActor(actorName, made, isCloseUp: true));
        made.Actor?.SetPosition(default);
    }

    protected override void Created() => GameInstance.InitializeForSkillTest();

    protected override void Started()
    {
        TestView.Show(Heart, EyeOffset);
        Kit.Text("Warning", WarningSize, width: TestView.ScreenWidth, color: Hue.Coral, outline: 3).Into(out warning)
            .Place(Owner, 0, 0, TestView.ScreenWidth, TestView.ScreenHeight);
    }

    protected override void EachFrame()
    {
        List<HeroActor> bodies = Scene.FindAll<HeroActor>();
        SetCount = bodies.Count;
        // The Korean texts ask for a character when there is none, and for only one when there are
        // several.
        warning.Text = SetCount switch { 0 => "캐릭터 넣으삼!", 1 => "", _ => "캐릭터 하나만 넣으삼!" };
        HeroActor? only = SetCount == 1 ? bodies[0] : null;
        // Without this the list would be destroyed and built again in each frame. A second body
        // makes only null, which counts as a change and removes the list.
        if (only == TargetHeroActor) return;

        TargetHeroActor = only;
        // Comes before the null check, so that the list also goes when no single body is left. Its
        // buttons hold on to the old body.
        list?.Destroy();
        if (only is null) return;
        SetFakeLevel(only);
        SetAnimationList(only);
    }

    /// <summary>A body plays its clips only while its level is seen.</summary>
    private static void SetFakeLevel(HeroActor body)
    {
        // A level made up for this scene and marked as seen, so that the clips run.
        LevelData level = new() { Spec = Game.LevelSpec.FindByName(TestView.LevelName) };
        TestView.MarkAsSeen(level);
        body.SetContainingLevel(level);
    }

    private void SetAnimationList(HeroActor body)
    {
        AnimationNames.Clear();
        // A body without an Animation gives an empty list.
        AnimationNames.AddRange(body.actionControl.Animation?.ClipNames ?? []);
        list = TestView.ButtonList(
            Owner, top: 0, ListWidth, RowHeight, AnimationNames.Select(name => (name, name, (Action)(() => body.actionControl.PlayAnimation(name)))));
    }
}
