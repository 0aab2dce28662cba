/*
 * Gives the Gorvath collaboration its button, with a fixed caption and icon; Create and Layout
 * must name the same template constant.
 */
namespace Quillmoor;

public sealed class GorvathCollaboButton : CollaborationButton
{
    public static GorvathCollaboButton Create() => Create<GorvathCollaboButton>(ClientConstants.EventDungoneButtonGorvath);

    protected override void InitButton() => Show(ConstString.BattleMenuName_Gorvath, "ui_btn_main_34");

    [Layout(ClientConstants.EventDungoneButtonGorvath)]
    private static SceneObject Layout() => Build(new GorvathCollaboButton());
}
