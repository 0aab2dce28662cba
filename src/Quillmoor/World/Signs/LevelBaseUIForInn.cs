/*
 * Shows on an inn floor's sign the sprite for its type and its level in stars, a big one for each
 * full five and a small one for each level left over. Initialize takes the first star and the
 * row's place, then calls UpdateStar; EachFrame calls that again when the level differs from the
 * one last shown. Drags and presses on the sign go on to the camera handler of the inn view, if
 * there is one.
 */
namespace Quillmoor;

/// <summary>The sign of an inn's floor: its name, and a star for each level of reinforcement, a big one for five.</summary>
public sealed partial class LevelBaseUIForInn : LevelBaseUI
{
    private const string BigStar = "ui_img_floorenchant1", SmallStar = "ui_img_floorenchant2";
    private const int BigStep = 42, SmallStep = 23;

    public Sprite LevelNameSprite;
    public LevelBaseUIForInnNotiDotControl NotiDotControl;
    public FloorReinforceLevelUI FloorReinforceGauge;

    /// <summary>The first star; the others are copies.</summary>
    public Sprite Star;

    private readonly List<Sprite> stars = [];
    private int lastCheckedLevel;
    private float rowMiddle;

    private static MainSceneCameraDragHandler? CameraDrag => MainViewTargetGroupController.Instance?.InnView.DragHandler;

    public override void Initialize(LevelData newLevelData)
    {
        base.Initialize(newLevelData);
        LevelNameSprite.SpriteName = "ui_innview_sign_" + newLevelData.Spec.Type.ToString().ToLowerInvariant();
        stars.Clear();
        stars.Add(Star);
        // Taken before UpdateStar moves the row; each shift is reckoned from here, so repeated
        // updates don't add up.
        rowMiddle = Star.Owner.Parent!.LocalPosition.X;
        UpdateStar();
    }

    public override string GetLevelNameForUI() => NameOfKind;

    public void UpdateStar()
    {
        // Level 7 gives one big star and 7 % 5 = 2 small ones, three in all.
        int level = AttachedLevelData.Level, big = level / 5, shown = big + level % 5;
        while (stars.Count < shown)
        {
            SceneObject copy = Star.Owner.Clone(Star.Owner.Parent);
            copy.LocalScale = Vector3.One;
            stars.Add(copy.Get<Sprite>()!);
        }

        for (int i = 0; i < stars.Count; i++)
        {
            // Spare stars stay in the list for a higher level. The first small star still counts
            // as beside a big one, hence i <= big.
            if (i >= shown) stars[i].SpriteName = "";
            else Show(i, isBig: i < big, besideBig: i <= big);
        }

        SceneObject row = Star.Owner.Parent!;
        // Level 7 has steps of 42 and 23, a width of 65, so the row moves 32.5 to the left.
        float width = stars[Math.Max(0, shown - 1)].Owner.LocalPosition.X - Star.Owner.LocalPosition.X;
        row.LocalPosition = row.LocalPosition with { X = rowMiddle - width / 2 };
        lastCheckedLevel = level;
    }

    /// <summary>A sign that takes touches must not stop the inn from being dragged.</summary>
    public void OnDragHorizontalEvent_CallMainSceneCameraDragHorizontalHandler(float value) => CameraDrag?.DoHorizontalDragFromOutside(value);

    public void OnDragVerticalEvent_CallMainSceneCameraDragVerticalHandler(float value) => CameraDrag?.DoVerticalDragFromOutside(value);

    public void OnPressEvent_CallMainSceneCameraDragPressHandler(bool value) => CameraDrag?.DoPressFromOutside(value);

    protected override void EachFrame()
    {
        if (lastCheckedLevel != AttachedLevelData.Level) UpdateStar();
    }

    private void Show(int i, bool isBig, bool besideBig)
    {
        Sprite star = stars[i];
        (star.SpriteName, star.Width, star.Height) = isBig ? (BigStar, 42, 40) : (SmallStar, 23, 22);
        // Reckoned from the left neighbour, so stars must be placed in rising order.
        if (i > 0) star.Owner.LocalPosition = stars[i - 1].Owner.LocalPosition + new Vector3(besideBig ? BigStep : SmallStep, 0, 0);
    }
}
