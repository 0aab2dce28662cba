namespace Quillmoor;

[Awaits("Facilities")]
public static class MenuItemNewIconControlProcedure
{
    public static void Init() { }
}
