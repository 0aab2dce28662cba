/*
 * Builds a worker's card with portrait, points, speed and boosts; a tap runs the worker's Open
 * action, so UpdateFrom of the base class must have set a worker before, as Worker is null until
 * then.
 */
namespace Quillmoor;

/// <summary>A worker's face and figures. A tap shows the worker's heroes.</summary>
public sealed class GuildReinforceIconHandler : GuildWorkerFigures
{
    public const int Width = 114, Height = 180;

    public static SceneObject Build(string name)
    {
        const int inside = Width - 12;
        GuildReinforceIconHandler icon = new();
        return Kit.Card(name, Width, Height, Kit.Vertical("Parts", 3,
            Kit.Portrait("Face", 84).Into(out icon.MascotTexture),
            Kit.Text("Points", 22, width: inside).Into(out icon.ReinforcePointLabel),
            Kit.Text("Speed", 19, width: inside).Into(out icon.ReinforceSpeedLabel),
            icon.Boosts())).With(new Button { Clicked = icon.OnClicked_Icon }).With(icon);
    }

    public void OnClicked_Icon() => Worker.Open();
}
