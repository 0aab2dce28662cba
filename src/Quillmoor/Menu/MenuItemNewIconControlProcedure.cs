namespace Quillmoor;

public static class MenuItemNewIconControlProcedure
{
    public static void Init() { }
}
