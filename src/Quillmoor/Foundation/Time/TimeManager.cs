namespace Quillmoor;

public static class TimeManager
{
    public static UTCDateTime Now => UTCDateTime.Now;
}
