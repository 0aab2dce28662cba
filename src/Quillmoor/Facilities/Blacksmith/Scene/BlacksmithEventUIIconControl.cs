/*
 * Manages the item icons of one scene, from the gathering over the anvil to the last blow.
 * SetTargetItemAndMaterials must come first: it creates the icons, waits for the spiral and leaves
 * just the first in the list. The drop and the blows then act on that one, so at least one icon
 * must have been made. DestroyIcons empties the list at the end.
 */
namespace Quillmoor;

/// <summary>The icons of the things that go onto the anvil in one scene.</summary>
public sealed class BlacksmithEventUIIconControl(BlacksmithRoom_01_Actor blacksmithRoomActor)
{
    private const float HoverHeight = 1.2f, AnvilHeight = .3f, FullTurn = 360;
    private const int BaseDepth = 24, DepthPerIcon = 3, TargetLift = 5;

    /// <summary>The first is the one that is hammered.</summary>
    private readonly List<BlacksmithEventUIIcon> iconList = [];

    private Vector3 MovementInitPosition => AnvilPicture.Above(blacksmithRoomActor, HoverHeight);

    private Vector3 MovementTargetPosition => AnvilPicture.Above(blacksmithRoomActor, AnvilHeight);

    /// <summary>The materials spiral into the target, or without one into the first of them.</summary>
    public IEnumerator<Wait> SetTargetItemAndMaterials(ItemInstance? targetItemInstance, ItemInstance[] materials)
    {
        List<ItemGenBaseSpec> shown = DrawMaterials(materials);
        // With four materials this is 36: they get 36, 33, 30 and 27, and a target gets 41. The
        // steps of three leave room for the three layers of each icon.
        int depth = BaseDepth + DepthPerIcon * shown.Count;
        // Created before the materials so that it becomes the first in the list, the one that
        // survives and is hammered.
        BlacksmithEventUIIcon? target = targetItemInstance is null ? null : CreateIconSprite(targetItemInstance.BaseSpec!, depth + TargetLift);
        foreach ((int index, ItemGenBaseSpec material) in shown.Index())
        {
            BlacksmithEventUIIcon icon = CreateIconSprite(material, depth - DepthPerIcon * index);
            // The starting angles share out the circle: four materials begin at 0, 90, 180 and 270
            // degrees. They shrink only when there is a target, as otherwise one of them must stay
            // visible.
            icon.Run(icon.MoveAsMaterial(() => MovementInitPosition, index * FullTurn / shown.Count, needScale: target is not null));
        }

        // The camera is still closing in, so the place moves over the picture.
        do
        {
            target?.SetPosition(MovementInitPosition);
            yield return Wait.Frame;
        }
        while (iconList.Exists(icon => icon.IsMoving && icon.Owner.Parent!.Active));

        // The materials are used up now; without a target the first of them stays on as the
        // workpiece.
        DestroyIconsFrom(1);
    }

    /// <summary>
    /// Both places are read once, at the call, so the camera should have finished moving in.
    /// </summary>
    public IEnumerator<Wait> MoveItemFromInitToTargetPosition() => iconList[0].Move(MovementInitPosition, MovementTargetPosition);

    public IEnumerator<Wait> Hit(Action hitAction, bool isLastHit) => iconList[0].Hit(hitAction, isLastHit);

    public void DestroyIcons() => DestroyIconsFrom(0);

    /// <summary>One for each unit, up to a limit, in any order.</summary>
    private static List<ItemGenBaseSpec> DrawMaterials(ItemInstance[] materials)
    {
        List<ItemGenBaseSpec> drawn = [];
        // Empty stacks are left out, so each entry has at least one unit to draw.
        List<(ItemGenBaseSpec Spec, int Count)> left =
            [.. materials.Where(item => item.StackCount > 0).Select(item => (item.BaseSpec!, item.StackCount))];
        while (left.Count > 0 && drawn.Count < ClientConstants.BlacksmithMaterialEventMaxCount)
        {
            // Picks among the stacks, not the units: with stacks of 9 and 1 left, each is as
            // likely to be next.
            int index = Game.RandomGenerator.Next() % left.Count;
            (ItemGenBaseSpec spec, int count) = left[index];
            drawn.Add(spec);
            // A stack gives up one unit per draw and leaves the list with its last, so no item
            // appears more often than it was used.
            if (count > 1) left[index] = (spec, count - 1);
            else left.RemoveAt(index);
        }

        return drawn;
    }

    private BlacksmithEventUIIcon CreateIconSprite(ItemGenBaseSpec spec, int frontDepth)
    {
        BlacksmithEventUIIcon icon = CommonProcedure.CreateInstanceUnder<BlacksmithEventUIIcon>(AnvilPicture.Owner, BlacksmithEventUIIcon.Template)!;
        icon.Init(spec, frontDepth);
        iconList.Add(icon);
        return icon;
    }

    private void DestroyIconsFrom(int first)
    {
        // Removing at the same index moves the next icon into its place, so the loop ends when
        // just the first ones are left. On a list that is already short enough it does nothing.
        for (; iconList.Count > first; iconList.RemoveAt(first)) iconList[first].Owner.Destroy();
    }
}
