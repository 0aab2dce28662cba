namespace Quillmoor;

/// <summary>
/// One reel: four icons that fall past the window and come in again at the top. Its time goes by the icons that pass, so it slows down towards
/// the end, and the last that come in are the marks that were drawn.
/// </summary>
public sealed class SlotReel : SceneComponent
{
    public const int IconHeightSize = 100;
    private const int IconCount = SlotMachineRules.RowCount + 1, IconSize = 86;

    /// <summary>In units of the interface a second.</summary>
    private const float BasicMoveSpeed = 2560;
    private const float ReductionRatio = .97f, FirstReelDownMaxTime = .5f, BounceSeconds = .3f, BounceDepth = 26;

    /// <summary>From the lowest up.</summary>
    public List<SlotMarkIcon> Icons = [];
    public SceneObject Strip;
    public int Index;
    private float moveSpeed, reelDownTime, lowestY;
    private int reelDownCnt;

    public bool IsMoving { get; private set; }

    /// <summary>The bottom row is at its place.</summary>
    public static SceneObject Build(int index)
    {
        SceneObject[] icons = [.. Enumerable.Range(0, IconCount).Select(place => SlotMarkIcon.Build(IconSize).At(0, place * IconHeightSize))];
        SlotReel reel = new() { Index = index, Icons = [.. icons.Select(icon => icon.Get<SlotMarkIcon>()!)] };
        return Kit.Group($"Reel {index}", Kit.Group("Strip", icons).Taken(out reel.Strip)).With(reel);
    }

    /// <param name="row">From the top.</param>
    public SlotMarkIcon IconAt(int row) => Icons[SlotMachineRules.RowCount - 1 - row];

    public void Begin()
    {
        Tween.KillAll(Strip);
        IsMoving = true;
        moveSpeed = BasicMoveSpeed;
        reelDownTime = 0;
        reelDownCnt = 0;
    }

    /// <param name="drawn">Null until the server has answered; the reel keeps its speed so long.</param>
    /// <returns>Whether it has stopped in this step.</returns>
    public bool Step(SlotMachineShow show, ArcadeSlotSpec[]? drawn)
    {
        if (!IsMoving) return false;
        if (lowestY < -IconHeightSize) Wrap(show, drawn);
        if (reelDownCnt == IconCount)
        {
            Stop();
            return true;
        }

        Strip.At(0, lowestY);
        lowestY -= moveSpeed * GameTime.FixedStep;
        return false;
    }

    public void Stop()
    {
        IsMoving = false;
        lowestY = 0;
        Tween.Move(Strip.At(0, -BounceDepth), Vector3.Zero, BounceSeconds, Clock.Game, Ease.OutBack);
    }

    private void Wrap(SlotMachineShow show, ArcadeSlotSpec[]? drawn)
    {
        float maxTime = FirstReelDownMaxTime * (Index + 1);
        if (drawn is not null) reelDownTime += GameTime.FixedStep;
        if (reelDownTime > maxTime) reelDownCnt++;
        if (reelDownTime > maxTime / 2) moveSpeed *= ReductionRatio;

        SlotMarkIcon entering = Icons[0];
        Icons.RemoveAt(0);
        Icons.Add(entering);
        lowestY += IconHeightSize;
        for (int place = 0; place < IconCount; place++) Icons[place].Owner.At(0, place * IconHeightSize);

        if (reelDownCnt == 0) show.PaintFiller(entering);
        else if (reelDownCnt < IconCount) show.Paint(entering, drawn![SlotMachineRules.PlaceOf(Index, SlotMachineRules.RowCount - reelDownCnt)]);
    }
}
