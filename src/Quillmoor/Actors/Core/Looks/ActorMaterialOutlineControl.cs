namespace Quillmoor;

/// <summary>An outline that stays, and one that a tap draws over it for a moment. A later call does not cancel an earlier one's timer.</summary>
public sealed class ActorMaterialOutlineControl : ActorMaterialLook
{
    /// <summary>For coarse figures, which have no line of their own whose thickness could be kept.</summary>
    private const float FallbackThickness = .02f;

    private Color originalColor, currentColor;
    private float originalThickness, currentThickness;

    public override void Init(Actor actor)
    {
        base.Init(actor);
        if (FindMeshes() is not [.., { DrawnMaterial: { } material }]) return;
        originalColor = currentColor = material.Outline;
        originalThickness = currentThickness = material.OutlineWidth;
    }

    /// <param name="thickness">0 keeps that of the template.</param>
    public void ShowOutLine(Color color, float thickness = 0)
    {
        currentColor = color;
        currentThickness = FirstVisible(thickness, originalThickness);
        SetOutLine(currentColor, currentThickness);
    }

    public void HideOutline()
    {
        currentColor = originalColor;
        currentThickness = originalThickness;
        SetOutLine(currentColor, currentThickness);
    }

    public void ShowOutlineWithDuration(Color color, float duration, float thickness = 0)
    {
        ShowOutLine(color, thickness);
        Actor?.RunPausing(After(duration, HideOutline));
    }

    /// <param name="thickness">0 keeps the current one.</param>
    public void ShowPickingOutline(Color color, float thickness = 0) => SetOutLine(color, FirstVisible(thickness, currentThickness));

    public void ShowPickingOutlineWithDuration(Color color, float duration, float thickness = 0)
    {
        ShowPickingOutline(color, thickness);
        Actor?.RunPausing(After(duration, HidePickingOutline));
    }

    public void HidePickingOutline() => SetOutLine(currentColor, currentThickness);

    public void SetOutLine(Color color, float thickness)
    {
        foreach (MeshBody mesh in FindMeshes())
        {
            mesh.Material.Outline = color;
            mesh.Material.OutlineWidth = thickness;
        }
    }

    private static float FirstVisible(float wanted, float kept) => wanted > 0 ? wanted : kept > 0 ? kept : FallbackThickness;

    private static IEnumerator<Wait> After(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }
}
