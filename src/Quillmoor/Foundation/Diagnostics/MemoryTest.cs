/*
 * Shows a text of memory figures above three columns of buttons that create, remove and unload
 * bodies. A button calls the actor control, which does the work and reports back through
 * SetHeroCount. That stores the count, lets the text control take a sample and shows the new text.
 * Created prepares the game before Started builds on it.
 */
namespace Quillmoor;

/// <summary>A developer's scene: makes, removes and unloads nine kinds of bodies, and shows how the memory moves.</summary>
public sealed class MemoryTest : SceneComponent
{
    private const int KindCount = 9, TextHeight = 200, TextWidth = 700, FontSize = 22, RowHeight = 50, ButtonWidth = 220;

    private static readonly Vector3 LookAt = new(0, 5.5f, 7), EyeOffset = new(26, 6, 4);

    private MemoryTestTextControl textControl = null!;
    private MemoryTestActorControl actorControl = null!;
    private Label text = null!;

    /// <summary>Made and not yet removed.</summary>
    public int HeroCount { get; private set; }

    public string Text => text.Text;

    /// <summary>
    /// Gives PCArm_01 to PCArm_09; the fixed zero fits one digit only.
    /// </summary>
    private static IEnumerable<string> Kinds => Enumerable.Range(1, KindCount).Select(digit => $"PCArm_0{digit}");

    /// <summary>For <see cref="MainScene.BuildAround"/>.</summary>
    public static SceneObject Build() => TestView.Root("Memory", new MemoryTest());

    /// <summary>Takes a sample.</summary>
    public void SetHeroCount(int value)
    {
        // Also called with an unchanged count, just to refresh the figures.
        HeroCount = value;
        textControl.ResetHeroCount(value);
        text.Text = textControl.Text;
    }

    protected override void Created() => GameInstance.InitializeForSkillTest();

    protected override void Started()
    {
        TestView.Show(LookAt, EyeOffset);
        // Its construction reads the starting figures, so it comes after the view is set up and
        // before any button can make a body.
        textControl = new();
        actorControl = new(this);
        Kit.Text("Figures", FontSize, width: TextWidth, height: TextHeight, color: Hue.Cream, outline: 2).Into(out text)
            .Place(Owner, 0, 0, TextWidth, TextHeight);
        // Loading takes several steps and has to run as a coroutine; the other two act at once.
        AddColumn("Create", column: 0, name => Run(actorControl.LoadHero(name)));
        AddColumn("Remove", column: 1, actorControl.RemoveHero);
        AddColumn("Unload", column: 2, actorControl.UnloadHero);
        // Eleven rows lie above: the title, nine kinds and "All". That puts it at 200 + 11 * 50 =
        // 750.
        Kit.Button("UnloadAssets", ButtonWidth, Tone.Coral, UnloadAssets, "UnloadAssets", height: RowHeight)
            .Place(Owner, 0, TextHeight + (KindCount + 2) * RowHeight, ButtonWidth, RowHeight);
    }

    /// <summary>
    /// Takes no sample, so the figures move only with the next create, remove or unload.
    /// </summary>
    private static void UnloadAssets() => Game.TextureResourceCacheRemoveReservationPool.ReleaseAll();

    private void AddColumn(string title, int column, Action<string> act)
    {
        SceneObject box = new SceneObject(title).Place(Owner, 0, 0, 0, 0);
        int left = column * ButtonWidth, top = TextHeight;
        Kit.Text("Title", FontSize, title, width: ButtonWidth, outline: 2).Place(box, left, top, ButtonWidth, RowHeight);
        foreach (string kind in Kinds) AddButton(kind, () => act(kind));
        AddButton("All", () =>
        {
            // For "Create" this starts nine coroutines without waiting for one before the next.
            foreach (string kind in Kinds) act(kind);
        });

        // The top moves down before it is used, so the first button lands at 250, below the title
        // at 200.
        void AddButton(string name, Action clicked) =>
            Kit.Button(name, ButtonWidth, Tone.Wood, clicked, name, height: RowHeight).Place(box, left, top += RowHeight, ButtonWidth, RowHeight);
    }
}
