/*
 * Offers three difficulty buttons for one dungeon and remembers which is selected. Init takes the
 * dungeon from a stage and preselects that stage's difficulty; it and the button clicks go through
 * Select, which turns down a sealed difficulty with a notice, or else repaints the buttons and
 * raises OnDifficultyChanged. Listeners then read SelectedDifficulty to pick their stages.
 */
namespace Quillmoor;

/// <summary>Easy, normal and hard. The two harder ones are sealed until their first stage is open.</summary>
public sealed class ScenarioDungeonDifficultyControl : SceneComponent
{
    private const string OpenSprite = ClientConstants.ActivatedSmallButtonSpriteName;
    private const string ChosenSprite = ClientConstants.HighlightedSmallButtonSpriteName;
    private const string SealedSprite = ClientConstants.DeactivatedSmallButtonSpriteName;

    public Sprite EasySprite, NormalSprite, HardSprite;
    public Label EasyButtonLabel, NormalButtonLabel, HardButtonLabel;
    private int dungeonIndex;

    public event Action? OnDifficultyChanged;

    /// <summary>
    /// Starts at a value that has no button, so the first Select, even of Easy, is not taken for a
    /// repeat and paints the buttons.
    /// </summary>
    public DifficultyType SelectedDifficulty { get; private set; } = DifficultyType.VeryEasy;

    public void Init(ScenarioDungeonStageSpec spec)
    {
        EasyButtonLabel.Text = ConstString.UI_ScenarioDungeonDifficulty_Easy;
        NormalButtonLabel.Text = ConstString.UI_ScenarioDungeonDifficulty_Normal;
        HardButtonLabel.Text = ConstString.UI_ScenarioDungeonDifficulty_Hard;
        // Set before Select, because IsOpen looks up the stages of this dungeon.
        dungeonIndex = spec.DungeonIndex;
        // A stage outside Easy to Hard leaves the selection as it was.
        if (spec.Difficulty is >= DifficultyType.Easy and <= DifficultyType.Hard) Select(spec.Difficulty);
    }

    public void OnEasyButtonClicked() => Select(DifficultyType.Easy);

    public void OnNormalButtonClicked() => Select(DifficultyType.Normal);

    public void OnHardButtonClicked() => Select(DifficultyType.Hard);

    public static SceneObject Build(int width, out ScenarioDungeonDifficultyControl control)
    {
        const int gap = 6;
        control = new();
        return Kit.Horizontal("Difficulties", gap,
            Choice("Easy", control.OnEasyButtonClicked).Into(out control.EasySprite).Into(out control.EasyButtonLabel),
            Choice("Normal", control.OnNormalButtonClicked).Into(out control.NormalSprite).Into(out control.NormalButtonLabel),
            Choice("Hard", control.OnHardButtonClicked).Into(out control.HardSprite).Into(out control.HardButtonLabel)).With(control);

        SceneObject Choice(string name, Action clicked) => Kit.Choice(name, Kit.Share(width, 3, gap), clicked);
    }

    private void Select(DifficultyType difficulty)
    {
        // A click on the selected button raises no event, so listeners do not rebuild their lists
        // for nothing.
        if (difficulty == SelectedDifficulty) return;
        if (!IsOpen(difficulty))
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_ScenarioDungeon_DifficultySealedMsg);
            return;
        }

        // Changed before the sprites are set and the event is raised, since SpriteOf and the
        // listeners read it.
        SelectedDifficulty = difficulty;
        EasySprite.SpriteName = SpriteOf(DifficultyType.Easy);
        NormalSprite.SpriteName = SpriteOf(DifficultyType.Normal);
        HardSprite.SpriteName = SpriteOf(DifficultyType.Hard);
        OnDifficultyChanged?.Invoke();
    }

    /// <summary>
    /// With Normal selected and the first Hard stage still closed, Easy gets the open sprite,
    /// Normal the chosen one and Hard the sealed one.
    /// </summary>
    private string SpriteOf(DifficultyType difficulty) =>
        difficulty == SelectedDifficulty ? ChosenSprite : IsOpen(difficulty) ? OpenSprite : SealedSprite;

    /// <summary>
    /// Easy is open without a lookup. For the others the first stage of the list decides, and an
    /// empty list counts as sealed.
    /// </summary>
    private bool IsOpen(DifficultyType difficulty) => difficulty == DifficultyType.Easy
        || (Game.ScenarioDungeonStageSpec.GetStageList(dungeonIndex, difficulty) is [var first, ..] && Game.StageClearInfoManager.IsOpened(first));
}
