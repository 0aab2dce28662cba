/*
 * Shares the layout and the filling-in of the collaboration buttons. Build makes the icon and
 * wires its tap when the template is laid out; Show sets caption and picture later, when a
 * subclass runs InitButton.
 */
namespace Quillmoor;

/// <summary>Opens the stages of the collaboration that runs.</summary>
public abstract class CollaborationButton : EventDungeonButton
{
    public UITexture IconTexture;

    public void OnIconClicked() => UiWinPopUpEventStageSelection.Create();

    protected static SceneObject Build(CollaborationButton button)
    {
        button.IconTexture = new() { Width = MedalButton.Width, Height = MedalButton.Height };
        return MedalButton.Build(button.GetType().Name, button.IconTexture, button.OnIconClicked).Into(out button.DungeonLabel).With(button);
    }

    protected void Show(string caption, string icon)
    {
        DungeonLabel.Text = caption;
        Game.TextureResourceManager.SetTexture(IconTexture, icon);
    }
}
