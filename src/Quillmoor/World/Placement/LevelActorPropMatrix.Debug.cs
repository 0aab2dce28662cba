/*
 * Goes through the cell numbers row by row and puts a cube at the middle of each cell, coloured by
 * its mark. Init must have run: before it UnitSize is 0, and the cubes would all land on one
 * point.
 */
namespace Quillmoor;

public sealed partial class LevelActorPropMatrix
{
    private const float CubeDepth = .2f, CubeGap = .05f;

    private bool printed;

    /// <summary>Shows the grid, once: black cubes for furniture, white for floor, red where things may lie.</summary>
    public void PrintMatrix__DEBUG()
    {
        if (printed) return;
        // Set before the loop, so a run that ends at a missing template is not repeated.
        printed = true;
        SceneObject cubes = new("DEBUG_CUBES");
        for (int number = 0; number < grid.Marks.Length; number++)
        {
            // HIDDEN cells take the default too, and show red.
            string template = MarkOf(CellOf(number)) switch
            {
                PropColorType.PROP => "DebugCubeBlack",
                PropColorType.EMPTY => "DebugCubeWhite",
                _ => "DebugCubeRed",
            };
            if (Templates.Create(template, cubes) is not { } cube)
            {
                LoggerQM.Log("Failed to load resources : DebugCube Black/White/Red");
                return;
            }

            cube.Position = UnitIndexToRealPosition(CellOf(number), Owner.Position.Y - CubeDepth);
            cube.LocalScale = new(UnitSize - CubeGap);
        }
    }
}
