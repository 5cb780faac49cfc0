using Drumroad.Basics.Storage;

namespace Drumroad.Engine.Scenes;

public static class FrameStorage
{
    extension(Stores)
    {
        /// <summary>Has the changes written at the end of each frame.</summary>
        public static void Serve(World world) => world.At(Phase.Store, Stores.EndFrame);
    }
}
