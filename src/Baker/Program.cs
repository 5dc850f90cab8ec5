/*
 * Chooses a command by the shape of the arguments and reports the outcome as exit code: 0 when
 * done, 1 for a fault in the content, 2 with the usage text for anything else. Other exceptions
 * are not caught here.
 */
using Baker;
using Engine;

try
{
    switch (args)
    {
        case ["bake", var content, var output]:
            ContentBake.Run(Path.GetFullPath(content), output, new PrintStore(PrintStore.UsersFolder));
            return 0;
        case ["sounds", var folder, .. var names]:
            SoundBake.Run(folder, names);
            return 0;
        default:
            Console.Error.WriteLine("""
                bake CONTENT OUTPUT       makes what the game reads from what people write: atlases from drawings, and copies of all else
                sounds FOLDER [NAME...]   renders the music and effects of content/audio, or those of the text files named
                """);
            return 2;
    }
}
catch (Exception fault) when (fault is ContentFault or ContentFaults)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
